import { View } from 'react-native';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

interface FeedNoteProps {
  readonly loading: boolean;
  /** Whether there is something to show, perhaps from an earlier read. */
  readonly isHeld: boolean;
  /** How many rows will probably come, so that what is below keeps its place. */
  readonly rows?: number;
}

const ROW_HEIGHT = 54;

/** Stands where the list will be, or says that it has not come. */
export const FeedNote = ({ loading, isHeld, rows = 2 }: FeedNoteProps) => {
  const formatMessage = useFormatMessage();
  if (isHeld) {
    return null;
  }
  return loading ? (
    <View style={{ height: rows * ROW_HEIGHT }}>
      <ScreenLoading />
    </View>
  ) : (
    <Text>{formatMessage('homeScreen.widgets.failed')}</Text>
  );
};

const Text = styled(BaseText)(({ theme }) => ({
  paddingVertical: theme.paddings.sm,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));
