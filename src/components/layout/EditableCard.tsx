import type { ReactNode } from 'react';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { Card } from './Card';

interface EditableCardProps {
  title: string;
  /** Without it there is nothing to edit. */
  onEdit?: () => void;
  /** A text gets the card's style. */
  children?: ReactNode;
}

/** One answer of a form, and the way back to its question. */
export const EditableCard = ({ title, onEdit, children }: EditableCardProps) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  return (
    <Card>
      <SecondaryText role="heading">{title}</SecondaryText>
      {typeof children === 'string' ? <Answer>{children}</Answer> : children}
      {onEdit && (
        <End>
          <TransparentButton
            labelColor={text.title}
            height={30}
            paddingHorizontal={0}
            paddingVertical={0}
            hitSlop={10}
            accessibilityLabel={formatMessage('editableCardAlert.editButton.label.sr', {
              section: title,
            })}
            accessibilityHint={formatMessage('editableCard.editButton.label.sr')}
            onPress={onEdit}
          >
            {formatMessage('editableCard.editButton.label')}
          </TransparentButton>
        </End>
      )}
    </Card>
  );
};

/** For several answers on one card. */
export const Answer = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
}));

const End = styled.View({ alignItems: 'flex-end' });
