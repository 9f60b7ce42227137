import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import type { Text } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NextButton } from '@/components/buttons/NextButton';
import { SaveButton } from '@/components/buttons/SaveButton';
import { CloseFormConfirmation } from '@/components/headers/CloseFormConfirmation';
import { ProgressNavigationHeader } from '@/components/headers/ProgressNavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { styled } from '@/theme/styled';
import { openAlerts } from '../openAlerts';

interface AlertFormScreenProps {
  title: string;
  /** Below the title. */
  heading?: string;
  children: ReactNode;
  /** The part of the form that is done, from 0 to 1. Without it there is no form to close either. */
  step?: number;
  /** Replaces the header with progress and close button. */
  header?: ReactNode;
  /** Whether the button saves rather than goes on. */
  isEditMode?: boolean;
  onButtonPress?: () => void;
  buttonDisabled?: boolean;
  buttonLoading?: boolean;
  buttonA11yLabel?: string;
  /** Replaces the button. */
  button?: ReactNode;
}

/** One question of an alert's form, with its button at the foot of the screen. */
export const AlertFormScreen = ({
  title,
  heading,
  children,
  step,
  header,
  isEditMode = false,
  onButtonPress,
  buttonDisabled = false,
  buttonLoading = false,
  buttonA11yLabel,
  button,
}: AlertFormScreenProps) => {
  const navigation = useNavigation();
  const titleText = useRef<Text>(null);
  useOnLoadFocus(titleText);
  const StandardButton = isEditMode ? SaveButton : NextButton;

  return (
    <DefaultSafeAreaView edges={['top']}>
      {header ?? (
        <ProgressNavigationHeader
          noInsets
          progress={step}
          hideProgress={step === undefined}
          leftItem="arrow"
          onLeftPress={navigation.goBack}
          rightItem={
            step === undefined ? undefined : (
              <CloseFormConfirmation onConfirm={() => openAlerts(Routes.JOURNEY_ALERTS)} />
            )
          }
        />
      )}
      <Page keyboardShouldPersistTaps="handled">
        <Content>
          <Title ref={titleText} role="heading">
            {title}
          </Title>
          {heading && <Heading>{heading}</Heading>}
          {children}
        </Content>
        {button ?? (
          <StandardButton
            {...(buttonA11yLabel && { accessibilityLabel: buttonA11yLabel })}
            disabled={buttonDisabled || buttonLoading}
            loading={buttonLoading}
            onPress={onButtonPress}
          />
        )}
      </Page>
    </DefaultSafeAreaView>
  );
};

const Page = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: theme.margins.lg,
    padding: theme.paddings.md,
  },
}))({ flex: 1 });

const Content = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg,
  fontWeight: 500,
}));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));
