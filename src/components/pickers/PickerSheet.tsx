import type { ReactNode, RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import type { Translate } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

interface PickerSheetProps {
  forwardRef: RefObject<SheetHandle | null>;
  t: Translate;
  onSave: () => void;
  children: ReactNode;
}

/** A choice that counts only when it is saved, however else the sheet is closed. */
export function PickerSheet({ forwardRef, t, onSave, children }: PickerSheetProps) {
  const dismiss = () => forwardRef.current?.dismiss();
  const save = () => {
    dismiss();
    onSave();
  };

  return (
    <BottomSheetModalCustom
      forwardRef={forwardRef}
      title=""
      renderTitle={() => <HeaderButton text={t('btn.cancel')} onPress={dismiss} />}
      renderHeaderClose={() => <HeaderButton text={t('btn.save')} onPress={save} />}
      content={
        <>
          {children}
          <BottomSafeArea />
        </>
      }
    />
  );
}

function HeaderButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} touchMargin={6} style={styles.bottomSheetHeaderBtn}>
      <Typography type={TypographyTypes.SEMIBOLD17} style={styles.bottomSheetHeaderBtnText}>
        {text}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // The margin gives back the room that the padding takes.
  bottomSheetHeaderBtn: { padding: 5, margin: -5 },
  bottomSheetHeaderBtnText: { color: StyleGuide.palette.Darkmood_Basic_blue },
});
