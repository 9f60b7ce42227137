import type { ReactNode } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/layout/Screen';
import { BaseText } from '@/components/text/BaseText';
import { OutcomeWrapper } from '@/features/refunds/season/OutcomePage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch } from '@/store/hooks';
import { InfoCircle, WarningSymbol } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { resetChangeoversState } from '../changeoversSlice';
import { useLeaveChangeovers } from '../useLeaveChangeovers';

interface FailureScreenProps {
  /** Spoken on arrival; the children show it. */
  title: string;
  children: ReactNode;
}

/** The end of an exchange that has not come about; the customer can still go back one step. */
export const FailureScreen = ({ title, children }: FailureScreenProps) => {
  const dispatch = useDispatch();
  const leave = useLeaveChangeovers();
  return (
    <Screen titleSRLabel={title}>
      {children}
      <ReturnButton
        onPress={() => {
          dispatch(resetChangeoversState());
          leave();
        }}
      />
    </Screen>
  );
};

/** Heads what has neither succeeded nor certainly failed. */
export const NoticeWrapper = (props: { title: string; children: ReactNode }) => (
  <OutcomeWrapper
    {...props}
    kind="notice"
    icon={WarningSymbol}
    iconSize={{ width: 3, height: 22 }}
  />
);

interface ReturnButtonProps {
  isLoading?: boolean;
  onPress: () => void;
}

export const ReturnButton = ({ isLoading = false, onPress }: ReturnButtonProps) => {
  const text = useFormatMessage()('changeover.results.shared.cta.returnToMyTicket');
  return (
    <PrimaryButton loading={isLoading} aria-label={text} onPress={onPress}>
      {text}
    </PrimaryButton>
  );
};

/** What the customer should know, in a box. */
export const AlertInfo = ({ children }: { children: ReactNode }) => (
  <Box>
    <InfoCircle width={24} height={24} color={useTheme().semantic.icon.primary} />
    <Content>{children}</Content>
  </Box>
);

export const AlertText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  fontWeight: 500,
}));

const Box = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignSelf: 'stretch',
  gap: theme.margins.sm,
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.banner.info,
}));

const Content = styled.View({ flex: 1 });
