import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import Animated, { FadeIn, FadeInRight, FadeOut, FadeOutRight } from 'react-native-reanimated';

import { EnumInputSize, EnumInputType, Input } from '@/components/controls/Input';
import { Pill } from '@/components/controls/Pill';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { useGetRPortfolioTrackerSettings } from '@/core/store';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { useShownNetworks } from '../networks/useNetworkChoice';

const TYPING_PAUSE_MS = 350;
const APPEARANCE_MS = 100;

interface PortfolioTrackerSettingsRowProps {
  /** The text that the table is searched for. */
  input: { value: string; setValue: (text: string) => void };
  openBottomSheetPeriod: () => void;
  openBottomSheetNetworks: () => void;
}

/** What the table shows: a period and networks, or in their place the search. */
export function PortfolioTrackerSettingsRow({
  input,
  openBottomSheetPeriod,
  openBottomSheetNetworks,
}: PortfolioTrackerSettingsRowProps) {
  const { t } = useLocale();
  const labelOf = useIconLabel();
  const { selectedPeriod, selectedNetworks } = useGetRPortfolioTrackerSettings();
  const networks = useShownNetworks(selectedNetworks);
  const [isSearching, setIsSearching] = useState(false);

  if (isSearching) return <SearchField input={input} onClose={() => setIsSearching(false)} />;

  return (
    <View style={styles.row}>
      <Touchable onPress={() => setIsSearching(true)} style={styles.loupe} aria-label={labelOf('loupe')}>
        <Icon name="loupe" size={24} />
      </Touchable>
      <Animated.View
        entering={FadeInRight.duration(300)}
        exiting={FadeOutRight.duration(300)}
        style={styles.buttons}
      >
        <Pill
          isSelected
          text={t('btn.chg_$period', { period: t(`BOTTOMS_SHEET.PERIOD_CHANGE.periods.${selectedPeriod}`) })}
          onPress={openBottomSheetPeriod}
        />
        <Pill
          isSelected
          text={networks ? t('$number_networks', { number: networks.length }) : t('all_networks')}
          onPress={openBottomSheetNetworks}
        />
      </Animated.View>
    </View>
  );
}

/** Searches when the typing pauses. After it is closed, the table stays as it was searched. */
function SearchField({
  input,
  onClose,
}: Pick<PortfolioTrackerSettingsRowProps, 'input'> & { onClose: () => void }) {
  const { t } = useLocale();
  const [text, setText] = useState(input.value);
  const field = useRef<TextInput>(null);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // A field that is still to appear can't be focused.
    const appearance = setTimeout(() => field.current?.focus(), APPEARANCE_MS);
    return () => {
      clearTimeout(appearance);
      clearTimeout(pause.current);
    };
  }, []);

  const search = (typed: string, delay: number) => {
    setText(typed);
    clearTimeout(pause.current);
    pause.current = setTimeout(() => input.setValue(typed), delay);
  };

  const close = () => {
    // Somebody may be quicker than the pause.
    input.setValue(text);
    onClose();
  };

  return (
    <Animated.View entering={FadeIn.duration(350)} exiting={FadeOut.duration(300)} style={styles.row}>
      <Input
        ref={field}
        type={EnumInputType.grey}
        size={EnumInputSize.small}
        leftIcon={{ source: 'loupe', style: styles.smallLoupe }}
        placeholder={t('search.placeholder')}
        value={text}
        onChangeText={(typed) => search(typed, TYPING_PAUSE_MS)}
        reset={{ visible: true, onPress: () => search('', 0) }}
        onBlur={() => !text && close()}
        containerStyle={styles.field}
      />
      <Touchable onPress={close} touchMargin={10}>
        <Typography type={TypographyTypes.REGULAR14} tone="accent">
          {t('search.close')}
        </Typography>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 12,
    paddingHorizontal: 16,
  },
  loupe: { width: 40, height: 34, justifyContent: 'center' },
  buttons: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 20 },
  field: { flex: 1, marginRight: 12 },
  smallLoupe: { width: 16, height: 16 },
});
