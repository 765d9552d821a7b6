// Parts of the toolkit's browser side that it has no types for.

declare module 'react-native-web/dist/exports/createElement' {
  import type { ReactElement } from 'react';

  /** An element of the page, with its style in the toolkit's own classes. */
  export default function createElement(
    tag: string,
    props: object,
  ): ReactElement<{ className?: string; dir?: string }>;
}

declare module 'react-native-web/dist/exports/Text/TextAncestorContext' {
  import type { Context } from 'react';

  const isInText: Context<boolean>;
  export default isInText;
}
