import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { Loaded } from '@/hooks/loaded';

import { NotLoaded } from './NotLoaded';
import { NotLoadedLine } from './NotLoadedLine';

interface FacesProps<Data> {
  of: Omit<Loaded<Data>, 'isRefreshing' | 'refresh'> & { isRefreshing?: boolean; refresh: () => unknown };
  /** In the room that the content will take. */
  skeleton: ReactElement;
  /** What is said when there is nothing, with what to do about it. */
  nothing?: ReactElement;
  isEmpty?: (data: Data) => boolean;
  /** It stands inside a screen that scrolls, so it can't be pulled itself. */
  isPart?: boolean;
  /** A part that `useLoaded` loads, and whose failure takes only a line. */
  isSmall?: boolean;
  children: (data: Data) => ReactNode;
}

/**
 * The four faces of whatever is loaded: content if there is any, else the skeleton while it comes, else why it
 * could not be loaded and the way to try again, else that there is nothing.
 */
export function Faces<Data>({
  of: { data, isLoading, isFailed, refresh },
  skeleton,
  nothing,
  isEmpty = hasNoItems,
  isPart,
  isSmall,
  children,
}: FacesProps<Data>) {
  if (data !== undefined && data !== null && !isEmpty(data)) return children(data);
  if (isLoading) return skeleton;
  if (isFailed && isSmall) return <NotLoadedLine style={styles.line} />;
  if (isFailed) return <NotLoaded onRetry={refresh} isPart={isPart} />;
  return nothing ?? null;
}

const styles = StyleSheet.create({ line: { marginHorizontal: 16 } });

const hasNoItems = (data: unknown) => Array.isArray(data) && !data.length;
