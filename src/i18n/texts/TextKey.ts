import type { en } from './en';

type Texts = typeof en;

/** The paths of all texts below an object, their steps joined by points. */
type Path<Node> = {
  [Key in keyof Node & string]: Node[Key] extends string ? Key : `${Key}.${Path<Node[Key]>}`;
}[keyof Node & string];

/** A screen reads the object of its own name within a namespace, or the whole namespace. */
type PathOnScreens<Namespace> =
  | Path<Namespace>
  | { [Screen in keyof Namespace]: Namespace[Screen] extends string ? never : Path<Namespace[Screen]> }[keyof Namespace];

/** Groups whose last step is a value that the service sends. */
type GroupNamedByData =
  | 'PERIODS'
  | 'SEARCH_TYPE'
  | 'coin_type'
  | 'reward_quest_types'
  | 'status'
  | 'status.values'
  | 'status_types'
  | 'ticket_statuses'
  | 'token_trading_status.values'
  | 'transaction_type';

/** What a screen can ask the lookup for: a key that no screen's texts hold is a compile error. */
export type TextKey =
  | { [Namespace in keyof Texts]: PathOnScreens<Texts[Namespace]> }[keyof Texts]
  | `${GroupNamedByData}.${string}`;
