import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { HeaderChoice } from '@/components/controls/HeaderChoice';
import { Header } from '@/components/layout/Header';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { RouteNames } from '@/core/routes';

import { PortfolioMenu, type PortfolioAction } from './PortfolioMenu';

interface PortfolioHeaderProps {
  /** Of the selected portfolio; it leads to the choice of another one. */
  name?: string;
  /** Stands before the button of the menu. */
  btns?: HeaderButtonProps[];
  /** What can be done with the portfolio, in a sheet behind the suitcase. */
  menu?: { title: string; actions: PortfolioAction[] };
}

export function PortfolioHeader({ name = '', btns = [], menu }: PortfolioHeaderProps) {
  const navigation = useNavigation();
  const sheet = useRef<SheetHandle>(null);
  const menuButton: HeaderButtonProps = { source: 'suitcase', onPress: () => sheet.current?.present() };

  return (
    <>
      <Header
        left={{
          hamburger: true,
          render: () => (
            <HeaderChoice
              name={name}
              arrow="right"
              onPress={() => navigation.navigate(RouteNames.PORTFOLIO__LIST)}
            />
          ),
        }}
        right={{ btns: menu ? [...btns, menuButton] : btns }}
      />
      {menu && <PortfolioMenu forwardRef={sheet} {...menu} />}
    </>
  );
}
