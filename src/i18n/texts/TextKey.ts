import type { en } from './en';

type Texts = typeof en;

/** The paths of all texts below an object, their steps joined by points. */
type Path<Node> = {
  [Key in keyof Node & string]: Node[Key] extends string ? Key : `${Key}.${Path<Node[Key]>}`;
}[keyof Node & string];

/** A screen reads either its whole namespace or the object of its own name in it. */
type PathOnScreens<FromNamespace> =
  FromNamespace | (FromNamespace extends `${string}.${infer FromScreen}` ? FromScreen : never);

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
  | { [Namespace in keyof Texts]: PathOnScreens<Path<Texts[Namespace]>> }[keyof Texts]
  | `${GroupNamedByData}.${string}`;
