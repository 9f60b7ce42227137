import { ActivityIndicator } from 'react-native';
import { styled } from '@/theme/styled';

export const LoadingIndicator = ({
  showMargin = true,
  testID,
}: {
  showMargin?: boolean;
  testID?: string;
}) => <Spinner $showMargin={showMargin} testID={testID} />;

const Spinner = styled(ActivityIndicator).attrs<{ $showMargin: boolean }>(({ theme }) => ({
  size: 'small' as const,
  color: theme.semantic.icon.secondary,
}))(({ theme, $showMargin }) => ({
  alignSelf: 'center',
  marginVertical: $showMargin ? theme.margins.lg : 0,
}));
