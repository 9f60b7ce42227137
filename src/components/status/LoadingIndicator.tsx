import { ActivityIndicator } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

export const LoadingIndicator = ({
  showMargin = true,
  testID,
}: {
  showMargin?: boolean;
  testID?: string;
}) => {
  const formatMessage = useFormatMessage();
  return (
    <Spinner
      $showMargin={showMargin}
      accessible
      accessibilityLabel={formatMessage('general.loading.sr')}
      testID={testID}
    />
  );
};

const Spinner = styled(ActivityIndicator).attrs<{ $showMargin: boolean }>(({ theme }) => ({
  size: 'small' as const,
  color: theme.semantic.icon.secondary,
}))(({ theme, $showMargin }) => ({
  alignSelf: 'center',
  marginVertical: $showMargin ? theme.margins.lg : 0,
}));
