/*
 * Puts the update prompt on a rounded card over a dimmed backdrop. The result of the version check
 * comes with the route, so this screen asks the back end nothing itself.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FlexBlock } from '@/components/layout/FlexBlock';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import type { Routes } from '@/config/routes';
import { styled } from '@/theme/styled';
import { ForceUpdate } from './ForceUpdate';
import { skipUpdate } from './skippedUpdate';
import type { AppValidationInfo } from './useAppVersioning';

type ForceUpdateScreenProps = NativeStackScreenProps<
  { [Routes.FORCE_UPDATE]: { appValidationInfo: AppValidationInfo } },
  typeof Routes.FORCE_UPDATE
>;

/** Covers a screen that needs a newer version of the app. */
export const ForceUpdateScreen = ({ route, navigation }: ForceUpdateScreenProps) => {
  const skip = async () => {
    // Has to finish before the screen closes: the screen below validates again when it regains
    // focus and reads the stored skip, and without it would open this one again. If storing fails,
    // the screen stays open.
    await skipUpdate();
    navigation.goBack();
  };

  return (
    <Backdrop>
      <Frame>
        <FlexBlock>
          <ForceUpdate
            appValidationInfo={route.params.appValidationInfo}
            skip={skip}
            styles={{ borderRadius: 20 }}
          />
        </FlexBlock>
      </Frame>
    </Backdrop>
  );
};

const Backdrop = styled.View({
  flex: 1,
  padding: 20,
  backgroundColor: 'rgba(19, 18, 19, 0.45)',
});

const Frame = styled(SafeAreaViewComponent)({ flex: 1 });
