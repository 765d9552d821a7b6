import type { UnknownAction } from '@reduxjs/toolkit';

import { Controller } from './Controller';

/** A controller of what belongs to the signed-in user. */
export class UserDataController extends Controller {
  /** Stores what was asked for with this token, unless its user has signed out meanwhile. */
  protected dispatchFor(token: string | undefined, action: UnknownAction) {
    if (this.getToken() === token) this.dispatch(action);
  }
}
