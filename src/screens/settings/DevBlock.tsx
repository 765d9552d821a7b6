import { BlockButton } from '@/components/controls/BlockButton';
import { SettingsSwitch } from '@/components/controls/SettingsSwitch';
import { BlockView } from '@/components/layout/BlockView';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { useGetRAppIsDevLogger } from '@/core/store';

/** For those who work on the app, who read English. */
export function DevBlock() {
  const mainController = useController(MainController);
  const isDevLogger = useGetRAppIsDevLogger();

  return (
    <BlockView label="Dev Settings">
      <BlockButton
        icon="privacy"
        title="DEV Menu"
        rightRenderFunction={() => (
          <SettingsSwitch
            label="DEV Menu"
            value={isDevLogger}
            onChange={() => mainController.toggleIsDevLogger()}
          />
        )}
      />
    </BlockView>
  );
}
