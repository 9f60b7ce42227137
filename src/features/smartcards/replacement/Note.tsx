import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

interface NoteProps {
  content: string;
  disableTitle?: boolean;
}

export const Note = ({ content, disableTitle = false }: NoteProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Box>
      <Text>
        <Title>{disableTitle ? '' : formatMessage('menuScreen.newVexoCard.noteTitle')}</Title>
        {content}
      </Text>
    </Box>
  );
};

const Box = styled.View(({ theme }) => ({
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner.info,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Title = styled(BaseText)({ fontWeight: 700 });
