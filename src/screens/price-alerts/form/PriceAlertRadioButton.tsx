import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { EnumInputType, Input } from '@/components/controls/Input';
import { RadioButton } from '@/components/controls/RadioButton';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { holdsText } from '@/core/search';
import {
  type Colors,
  type ImageName,
  images,
  StyleGuide,
  Typography,
  TypographyTypes,
  useThemeStyles,
} from '@/theme';

type Entry = {
  id: string;
  text: string;
  /** The address of a picture, or one of the app's own. */
  icon?: string;
  iconStyle?: StyleProp<ImageStyle>;
  /** Shown below the text of the chosen entry. */
  additionalText?: string;
};

export type PriceAlertRadioButtonParams = {
  title: string;
  data: readonly Entry[];
  selectedId?: string;
  search?: { placeholderText?: string };
  withBorderBottom?: boolean;
  onSubmit: { onPress: (id: string) => void };
};

/** Chooses one of the entries that it is handed, and goes back. */
export function PriceAlertRadioButton({
  route: { params },
}: {
  route: { params: PriceAlertRadioButtonParams };
}) {
  const { title, data, selectedId, search, withBorderBottom = true, onSubmit } = params;
  const navigation = useNavigation();
  const styles = useThemeStyles(createStyles);
  const [wanted, setWanted] = useState('');
  const found = data.filter(({ text }) => holdsText(wanted, text));

  const choose = (id: string) => {
    // The row can still be pressed while the page goes.
    if (!navigation.isFocused()) return;
    onSubmit.onPress(id);
    navigation.goBack();
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title }} />
        {search && (
          <Input
            type={EnumInputType.grey}
            placeholder={search.placeholderText}
            value={wanted}
            onChangeText={setWanted}
            containerStyle={styles.search}
          />
        )}
        <FlatList
          data={found}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          ListFooterComponent={BottomSafeArea}
          renderItem={({ item: { id, text, icon, iconStyle, additionalText } }) => (
            <Touchable
              accessibilityRole="radio"
              aria-checked={id === selectedId}
              onPress={() => choose(id)}
              style={[styles.row, withBorderBottom && styles.divided]}
            >
              {icon &&
                (isOwnPicture(icon) ? (
                  <Icon name={icon} style={iconStyle} />
                ) : (
                  <RoundPicture uri={icon} size={24} />
                ))}
              <View style={StyleGuide.commonStyles.fl1}>
                <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
                  {text}
                </Typography>
                {id === selectedId && additionalText ? (
                  <Typography type={TypographyTypes.REGULAR14} tone="quiet">
                    {additionalText}
                  </Typography>
                ) : null}
              </View>
              <RadioButton isSelected={id === selectedId} />
            </Touchable>
          )}
        />
      </SafeAreaView>
    </ScreenContainer>
  );
}

const isOwnPicture = (icon: string): icon is ImageName => Object.hasOwn(images, icon);

const createStyles = ({ border }: Colors) =>
  StyleSheet.create({
    search: { marginHorizontal: 16, marginVertical: 8 },
    row: {
      minHeight: 52,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginHorizontal: 16,
      paddingVertical: 8,
      borderColor: border,
    },
    divided: { borderBottomWidth: 1 },
  });
