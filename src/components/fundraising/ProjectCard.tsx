import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';

import { Touchable } from '@/components/controls/Touchable';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { NameFirst } from '@/components/layout/NameFirst';
import { Tag } from '@/components/layout/Tag';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface ProjectCardProps {
  /** Facts that stand apart from each other above the project: when it was, how much it brought. */
  head: ReactNode;
  name: string;
  image?: string | null;
  /** A text, or an element with the look of one. */
  category?: ReactNode;
  /** What kind of event it is, and how many further kinds. */
  kind?: string;
  /** The background of the kind. */
  kindColor?: string;
  moreKinds?: number;
  /** Takes the place of the kind. */
  end?: ReactNode;
  onPress?: () => void;
  /** Further facts below the project. */
  children?: ReactNode;
}

/** A project in a list of the events in which it raised money. */
export function ProjectCard({
  head,
  name,
  image,
  category,
  kind,
  kindColor,
  moreKinds = 0,
  end,
  onPress,
  children,
}: ProjectCardProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable onPress={onPress} activeOpacity={0.7} style={styles.card}>
      <NameFirst above={<View style={[styles.line, styles.head]}>{head}</View>}>
        <View style={[styles.line, styles.project]}>
          <RoundPicture uri={image} size={32} name={name} />
          <View style={styles.names}>
            <Typography type={TypographyTypes.SEMIBOLD16} tone="main" numberOfLines={1}>
              {name}
            </Typography>
            {category && typeof category === 'string' ? (
              <Typography type={TypographyTypes.REGULAR12} tone="quiet" numberOfLines={1}>
                {category}
              </Typography>
            ) : (
              category
            )}
          </View>
          {kind ? (
            <Tag
              type={TypographyTypes.SEMIBOLD12}
              style={[plain.kind, kindColor && { backgroundColor: kindColor }]}
            >
              {kind}
              {moreKinds > 0 && (
                <Typography type={TypographyTypes.SEMIBOLD12} tone="accent">{` +${moreKinds}`}</Typography>
              )}
            </Tag>
          ) : null}
          {end}
        </View>
      </NameFirst>
      {Children.toArray(children).length > 0 && <View style={styles.facts}>{children}</View>}
    </Touchable>
  );
}

/** Stands for a card that is on its way. */
export const ProjectCardPlaceholder = () => (
  <View style={plain.placeholder}>
    <ContentLoaderContainer height={170}>
      <Rect x={12} y={14} width={90} height={14} rx={4} />
      <Rect x="70%" y={14} width={90} height={14} rx={4} />
      <Circle cx={28} cy={70} r={16} />
      <Rect x={54} y={56} width={130} height={14} rx={4} />
      <Rect x={54} y={76} width={70} height={10} rx={4} />
      <Rect x={12} y={112} width="93%" height={40} rx={6} />
    </ContentLoaderContainer>
  </View>
);

const plain = StyleSheet.create({
  // A long kind wraps to a second line before the name gets less room.
  kind: { maxWidth: '55%' },
  placeholder: { marginHorizontal: 16, marginVertical: 6 },
});

const createStyles = ({ border, card }: Colors) =>
  StyleSheet.create({
    card: {
      marginHorizontal: 16,
      marginVertical: 6,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: border,
      backgroundColor: card,
    },
    line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    // A fact for which there is no room beside the other one stands below it, as a whole.
    head: {
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      rowGap: 4,
      paddingVertical: 10,
      paddingHorizontal: 12,
      borderBottomWidth: 1,
      borderColor: border,
    },
    project: { padding: 12 },
    facts: { gap: 12, paddingHorizontal: 12, paddingBottom: 12 },
    names: { flex: 1 },
  });
