export type AnalyticsValue = string | number | null | undefined;

/** What a caller tells about one occurrence; a template picks from it by position. */
export type AnalyticsArguments = readonly AnalyticsValue[];

type Pick<Value> = (args: AnalyticsArguments) => Value;

type ParamName =
  | 'app_element'
  | 'app_type'
  | 'entity_label'
  | 'event_category'
  | 'event_label'
  | 'registration_authorization'
  | 'site_type'
  | 'type';

/** An event as it is sent, with gaps for the arguments. */
export type EventTemplate = {
  event: string | Pick<string>;
  params?: Partial<Record<ParamName, string | Pick<AnalyticsValue>>>;
};

export const first: Pick<AnalyticsValue> = (args) => args[0];
export const second: Pick<AnalyticsValue> = (args) => args[1];
export const third: Pick<AnalyticsValue> = (args) => args[2];
export const fourth: Pick<AnalyticsValue> = (args) => args[3];

/** The text followed by the first argument. */
export const withFirst =
  (text: string): Pick<string> =>
  (args) =>
    `${text}${args[0] ?? ''}`;

/** Keeps the compiler's knowledge of the names while it checks each template. */
export const defineEvents = <Name extends string>(events: Record<Name, EventTemplate>) => events;
