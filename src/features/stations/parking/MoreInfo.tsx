/*
 * Puts a text into the info banner and, if there is link text, wraps the whole banner in an
 * `ActionModal` whose agreement calls `onActionAgree`.
 */
import { ActionModal, type ActionModalProps } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { styled } from '@/theme/styled';
import { AlertInfo } from './AlertInfo';

interface MoreInfoProps
  extends Pick<
    ActionModalProps,
    | 'accessibilityLabel'
    | 'accessibilityHintDestination'
    | 'accessibilityHintUrl'
    | 'pressableTestId'
    | 'agreeBtnTestId'
  > {
  text: string;
  /**
   * Labels the element around both the text and the link, so it has to include the words of the
   * link.
   */
  textSRLabel?: string;
  /** Without it, there is nothing to press. */
  linkText?: string;
  onActionAgree?: () => void;
}

/** A sentence that ends in a link to a web page. */
export const MoreInfo = ({
  text,
  textSRLabel,
  linkText,
  onActionAgree,
  ...question
}: MoreInfoProps) => {
  const sentence = (
    <AlertInfo>
      <SecondaryText aria-label={textSRLabel}>
        {text}
        {linkText && <Link>{linkText}</Link>}
      </SecondaryText>
    </AlertInfo>
  );
  // Without link text the modal is left out, and the props gathered in `question` go unused.
  return linkText ? (
    <ActionModal {...question} onAgree={onActionAgree}>
      {sentence}
    </ActionModal>
  ) : (
    sentence
  );
};

const Link = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 700,
  textDecorationLine: 'underline',
}));
