/*
 * Draws one fact about a round as a line with its label and what is known of it: a platform, a
 * message that it was not loaded, pairs of coins, or a value with its change and worth. The same
 * row serves the card and the sheet. Whether `navigateToPlatform` is given tells them apart: with
 * it a platform can be pressed, without it the row stays passive and the press belongs to the card
 * around it.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Fact } from '@/components/layout/Fact';
import { NotLoadedLine, NotLoadedWords } from '@/components/loaded/NotLoadedLine';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { NOT_AVAILABLE } from '@/core/format';
import type { Pressed } from '@/core/routeParams';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import type { Platform, RoundFact } from './roundFacts';

interface RoundFactRowProps {
  fact: RoundFact;
  /** Leads to the page of a launchpad. */
  navigateToPlatform?: (launchpad: Pressed) => void;
}

/** A label at the left, and at the right what is known. */
export function RoundFactRow({ fact, navigateToPlatform }: RoundFactRowProps) {
  const styles = useThemeStyles(createStyles);
  // A card loads it with its own press.
  const Missing = navigateToPlatform ? NotLoadedLine : NotLoadedWords;
  const { label, value, change, worth, platform, isMissing, pools } = fact;

  // The order decides when a fact has several of these: a platform that was found wins over the
  // missing flag, and that over the pools. The plain value comes last and is replaced by a quiet
  // `NOT_AVAILABLE` when absent.
  return (
    <Fact place="end" label={label}>
      {platform ? (
        <PlatformName platform={platform} onOpen={navigateToPlatform} />
      ) : isMissing ? (
        <Missing textAlign="right" />
      ) : pools ? (
        pools.map(({ baseCoin, quoteCoin }, index) => (
          <View key={index} style={styles.pool}>
            <RoundPicture uri={baseCoin.icon} size={16} />
            <Icon name="arrow_up" style={styles.arrow} />
            <RoundPicture uri={quoteCoin.icon} size={16} />
          </View>
        ))
      ) : (
        <>
          {change?.text ? (
            <Typography type={TypographyTypes.REGULAR14} tone={change.isRise ? 'positive' : 'negative'}>
              {change.text}
            </Typography>
          ) : null}
          <Typography type={TypographyTypes.SEMIBOLD14} tone={value ? 'main' : 'quiet'} style={styles.text}>
            {value ?? NOT_AVAILABLE}
          </Typography>
          {worth && (
            <Typography type={TypographyTypes.REGULAR14} tone="positive">
              {worth}
            </Typography>
          )}
        </>
      )}
    </Fact>
  );
}

interface PlatformNameProps {
  platform: Platform;
  onOpen?: (launchpad: Pressed) => void;
}

function PlatformName({ platform: { key, name, image }, onOpen }: PlatformNameProps) {
  const styles = useThemeStyles(createStyles);
  const content = (
    <>
      <RoundPicture uri={image} size={18} />
      <Typography
        type={TypographyTypes.SEMIBOLD14}
        numberOfLines={1}
        tone={key ? 'accent' : 'main'}
        style={styles.text}
      >
        {name}
      </Typography>
    </>
  );
  // Needs both a key, to know which page to open, and a handler; else the same content is put in a
  // plain view that takes no press.
  return key && onOpen ? (
    <Touchable onPress={() => onOpen({ key, name, image })} touchMargin={10} style={styles.platform}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.platform}>{content}</View>
  );
}

/**
 * A quarter turn makes the upward arrow point right, from the base coin to the quote coin.
 */
const createStyles = ({ quietText }: Colors) =>
  StyleSheet.create({
    platform: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
    pool: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    arrow: { width: 12, height: 12, tintColor: quietText, transform: [{ rotate: '90deg' }] },
    text: { flexShrink: 1 },
  });
