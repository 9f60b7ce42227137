/*
 * Draws a search button with the note about booking fees under it. The tab supplies the title and
 * the handler, and every press goes straight to that handler. No error state is passed in, so the
 * checks have to happen there.
 */
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

type SearchButtonProps = { title: string; onPress: () => void };

/** Never disabled: a press shows what is missing. */
export const SearchButton = ({ title, onPress }: SearchButtonProps) => {
  const formatMessage = useFormatMessage();
  return (
    <>
      <Button onPress={onPress}>{title}</Button>
      <NoFees>{formatMessage('planScreen.widget.noBookingFees.text')}</NoFees>
    </>
  );
};

const Button = styled(PrimaryButton)(({ theme }) => ({ marginTop: theme.margins.xs }));

const NoFees = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
  textAlign: 'center',
}));
