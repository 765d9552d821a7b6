import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import type { TDropHuntingActivityDetail } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { Typography, TypographyTypes, useColors } from '@/theme';

import { useActivity } from './useActivity';
import { useDropHuntingVotes, type Vote } from './useDropHuntingVotes';

interface DropHuntingDetailRatingProps {
  activityKey: string;
  activity: TDropHuntingActivityDetail;
}

/** What people think of an activity, and the two ways to have a say. */
export function DropHuntingDetailRating({ activityKey, activity }: DropHuntingDetailRatingProps) {
  const { faintText, positive, negative } = useColors();
  const labelOf = useIconLabel();
  const navigation = useNavigation();
  const isSignedIn = Boolean(useRUserToken());
  const { change, refresh } = useActivity(activityKey);
  const { rating = 0 } = activity;

  const { getRate, onRate } = useDropHuntingVotes([activityKey], (_, moved) =>
    // Based on the number at the time of the press: a newer one may already include the vote.
    change((latest = activity) => ({ ...latest, rating: rating + moved })),
  );
  const press = (vote: Vote) => {
    // The person has already been told of a failure. The number may have changed all the same.
    if (isSignedIn) onRate(activityKey, vote).catch(refresh);
    else navigation.navigate(RouteNames.AUTH_STACK, { screen: RouteNames.AUTH__SIGN_IN });
  };

  const button = (icon: 'like' | 'dislike', vote: Vote, color: string) => {
    const isOwn = getRate(activityKey) === vote;
    return (
      <Touchable
        onPress={() => press(vote)}
        touchMargin={10}
        accessibilityRole="checkbox"
        aria-checked={isOwn}
        aria-label={labelOf(icon)}
      >
        <Icon name={icon} size={28} color={isOwn ? color : faintText} />
      </Touchable>
    );
  };

  return (
    <View style={styles.row}>
      {button('dislike', -1, negative)}
      <Typography type={TypographyTypes.Headline_18} tone="main" aria-live="polite">
        {rating}
      </Typography>
      {button('like', 1, positive)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 4 },
});
