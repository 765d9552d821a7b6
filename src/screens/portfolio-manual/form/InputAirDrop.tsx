import { useRef } from 'react';

import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors } from '@/theme';

import type { InputProps } from './InputProps';
import { SwitchRow } from './SwitchRow';

/** Whether the coins were a gift. */
export function InputAirDrop({ inputs, change }: InputProps) {
  const { t } = useLocale();
  const { text, quietText } = useColors();
  const labelOf = useIconLabel();
  const sheet = useRef<SheetHandle>(null);
  const { isAirdrop } = inputs;

  return (
    <SwitchRow
      label={t('airdrop.label')}
      value={isAirdrop}
      onChange={(value) => change({ isAirdrop: value })}
    >
      <Touchable
        onPress={() => sheet.current?.present()}
        touchMargin={20}
        aria-label={labelOf('coin_tab_info')}
      >
        <Icon name="coin_tab_info" size={18} color={quietText} />
      </Touchable>
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={t('airdrop.label')}
        renderContent={() => (
          <>
            <Typography type={TypographyTypes.REGULAR16} color={text} style={{ paddingTop: 16 }}>
              {t(isAirdrop ? 'airdrop.tooltip.enabled' : 'airdrop.tooltip.disabled')}
            </Typography>
            <BottomSafeArea />
          </>
        )}
      />
    </SwitchRow>
  );
}
