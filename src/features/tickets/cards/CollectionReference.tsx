/*
 * Shows the reference for collecting a ticket in a box that copies it when pressed. A successful
 * copy sets a flag that changes the box's text and spoken label, and an effect resets it after a
 * short while.
 */
import { useEffect, useState } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { useIsCramped } from '@/components/text/useIsCramped';
import { CardText } from '@/components/tickets/cardElements';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { copyText } from '@/platform/clipboard';
import { styled } from '@/theme/styled';

/**
 * How long the box says that the reference was copied.
 */
const COPIED_MS = 3000;

interface CollectionReferenceProps {
  reference: string;
  station?: string;
}

/** With it the customer gets the ticket from a machine. */
export const CollectionReference = ({ reference, station }: CollectionReferenceProps) => {
  const formatMessage = useFormatMessage();
  const [isCopied, setIsCopied] = useState(false);
  // The cleanup stops the timer when the card goes away. A second press while the flag is set
  // changes no state, so it does not extend the time: after presses at 0 and 2 seconds the text
  // still changes back at 3.
  useEffect(() => {
    if (isCopied) {
      const timer = setTimeout(() => setIsCopied(false), COPIED_MS);
      return () => clearTimeout(timer);
    }
  }, [isCopied]);

  // If copying fails, the text simply stays as it was; the empty handler prevents an unhandled
  // rejection.
  const copy = () =>
    copyText(reference).then(
      () => setIsCopied(true),
      () => {},
    );
  const state = formatMessage(isCopied ? 'tickets.copied' : 'tickets.copy');
  // The spoken label separates the characters, so "AB12" is read as "A B 1 2" and not as a word.
  return (
    <Block>
      <Title>{formatMessage('ticket.collectionReference')}</Title>
      <CardText>{formatMessage('ticket.collectionReferenceDescription', { station })}</CardText>
      <Box
        role="button"
        aria-label={`${[...reference].join(' ')}, ${state}`}
        aria-live="polite"
        onPress={copy}
      >
        <Reference $isCramped={useIsCramped()}>{reference}</Reference>
        <CopyText>{state}</CopyText>
      </Box>
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

const Title = styled(CardText)({ fontWeight: 700 });

const Box = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
}));

/**
 * Wide spacing makes the characters easier to tell apart. It shrinks from 10 to 2 when space is
 * short, and the font grows to at most 1.5 times its size.
 */
const Reference = styled(BaseText).attrs(() => ({ maxFontSizeMultiplier: 1.5 }))<{
  $isCramped: boolean;
}>(({ theme, $isCramped }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
  letterSpacing: $isCramped ? 2 : 10,
}));

const CopyText = styled(CardText)(({ theme }) => ({ color: theme.semantic.text.title }));
