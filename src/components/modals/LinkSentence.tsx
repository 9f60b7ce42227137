import { useRef, useState } from 'react';
import type { BaseTextProps } from '@/components/text/BaseText';
import { BaseText } from '@/components/text/BaseText';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';
import { ActionModal, type ActionModalHandle } from './ActionModal';
import { useLinkHint } from './useLinkHint';

interface Link {
  readonly label: string;
  readonly url?: string;
  /** What a screen reader calls the page. */
  readonly destination: string;
}

interface LinkSentenceProps extends Omit<BaseTextProps, 'children'> {
  parts: readonly (string | Link)[];
}

/** A sentence with links to web pages, which open once the customer agrees to leave the app. */
export const LinkSentence = ({ parts, ...props }: LinkSentenceProps) => {
  const question = useRef<ActionModalHandle>(null);
  const [address, setAddress] = useState<string>();
  const askToLeave = (url?: string) => () => {
    setAddress(url);
    question.current?.setModalVisible(true);
  };
  return (
    <>
      <Sentence {...props}>
        {parts.map((part) =>
          typeof part === 'string' ? (
            part
          ) : (
            <PageLink key={part.label} {...part} onPress={askToLeave(part.url)} />
          ),
        )}
      </Sentence>
      <ActionModal ref={question} onAgree={() => openUrl(address)} />
    </>
  );
};

/** Text, because a sentence cannot hold other elements on every phone. */
const PageLink = ({ label, url, destination, onPress }: Link & { onPress: () => void }) => (
  <LinkText
    accessibilityRole="link"
    accessibilityHint={useLinkHint(url, destination)}
    onPress={onPress}
  >
    {label}
  </LinkText>
);

const Sentence = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm5,
}));

const LinkText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));
