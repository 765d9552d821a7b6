import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';

import { ChangePassword } from './ChangePassword';
import { CurrencyTabs } from './currency/CurrencyTabs';
import { IssueReport } from './IssueReport';
import { SelectDefaultLanding } from './SelectDefaultLanding';
import { SelectLanguage } from './SelectLanguage';
import { Settings } from './Settings';
import { ScanQrCode } from './web-sign-in/ScanQrCode';

const Stack = createStackNavigator();

export default function SettingsStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.SETTINGS__MAIN} component={Settings} />
      <Stack.Screen name={RouteNames.SETTINGS__CHANGE_PASSWORD} component={ChangePassword} />
      <Stack.Screen name={RouteNames.SETTINGS__SELECT_DEFAULT_LANDING} component={SelectDefaultLanding} />
      <Stack.Screen name={RouteNames.SETTINGS__SELECT_LANGUAGE} component={SelectLanguage} />
      <Stack.Screen name={RouteNames.SETTINGS__MAIN_CURRENCY} component={CurrencyTabs} />
      <Stack.Screen name={RouteNames.SETTINGS__SCAN_QR_CODE} component={ScanQrCode} />
      <Stack.Screen name={RouteNames.SETTINGS__ISSUE_REPORT} component={IssueReport} />
    </Stack.Navigator>
  );
}
