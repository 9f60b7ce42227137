import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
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
      <BodyText>
        <Title>{disableTitle ? '' : formatMessage('menuScreen.newVexoCard.noteTitle')}</Title>
        {content}
      </BodyText>
    </Box>
  );
};

const Box = styled.View(({ theme }) => ({
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner.info,
}));

const Title = styled(BaseText)({ fontWeight: 700 });
