import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { LateOverlay } from '@/components/navigation/LateOverlay';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { preloadInTurn } from '@/components/navigation/preloadInTurn';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TStoryGroup } from '@/core/records';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { firstUnseen, type StoryPlace } from './storyPlace';
import { useSeenStories } from './useSeenStories';

const StoriesViewer = lazyScreen(() => import('./StoriesViewer'));

/** The stories of the day: a row of pictures, ringed while there is something new in them. */
export function Stories({ stories }: { stories: readonly TStoryGroup[] }) {
  const styles = useThemeStyles(createStyles);
  const { seen, mark } = useSeenStories();
  const [place, setPlace] = useState<StoryPlace>();
  useEffect(() => void preloadInTurn([StoriesViewer.preload]), []);
  const groups = stories.filter(({ slides }) => slides?.length);

  const open = (index: number) => {
    const group = groups[index];
    if (!group) return;
    analyticsLogEvent(EnumAnalyticsEventType.STORIES_OPEN, [group.name, group.priority || -1]);
    setPlace({ group: index, slide: firstUnseen(group, seen) });
  };
  const close = ({ group, slide }: StoryPlace) => {
    analyticsLogEvent(EnumAnalyticsEventType.STORIES_CLOSE, [groups[group]?.name ?? '', slide + 1]);
    setPlace(undefined);
  };

  return (
    <>
      <ScrolledRow contentContainerStyle={styles.row}>
        {groups.map((group, index) => {
          const isSeen = group.slides.every(({ slide_id: id }) => seen.includes(id));
          return (
            <Touchable
              key={group.id}
              onPress={() => open(index)}
              aria-label={group.name}
              style={styles.story}
            >
              <View style={[styles.ring, isSeen && styles.seen]}>
                <RoundPicture uri={group.logo} size={56} name={group.name} />
              </View>
              <Typography type={TypographyTypes.REGULAR12} tone="quiet" numberOfLines={1}>
                {group.name}
              </Typography>
            </Touchable>
          );
        })}
      </ScrolledRow>
      {place && (
        <LateOverlay onClose={() => setPlace(undefined)}>
          <StoriesViewer groups={groups} start={place} onSeen={mark} onClose={close} />
        </LateOverlay>
      )}
    </>
  );
}

const createStyles = ({ accent, strongBorder }: Colors) =>
  StyleSheet.create({
    row: { paddingHorizontal: 16, gap: 18 },
    story: { minWidth: 66, maxWidth: 144, alignItems: 'center', gap: 4 },
    ring: { padding: 3, borderWidth: 2, borderRadius: 36, borderColor: accent },
    seen: { borderColor: strongBorder },
  });
