import { useState } from 'react';
import { BaseText } from '@/components/text/BaseText';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { SwitchItem } from './SwitchItem';

export interface Channels {
  /** Missing if it is not known. */
  readonly email?: boolean;
  readonly app?: boolean;
}

interface ChannelSwitchesProps {
  subtitleKey: MessageId;
  emailKey: MessageId;
  appKey: MessageId;
  /** Missing if they could not be read: a change then leaves the other channel as it is. */
  channels?: Channels;
  /** Resolves when `channels` tells what is stored now. */
  onChange: (channels: Channels) => Promise<unknown>;
}

/** How the customer is told of something. One channel always stays on. */
export const ChannelSwitches = ({
  subtitleKey,
  emailKey,
  appKey,
  channels,
  onChange,
}: ChannelSwitchesProps) => {
  const formatMessage = useFormatMessage();
  const { email, app } = channels ?? {};
  const [isSaving, setIsSaving] = useState(false);

  const save = async (changed: Channels) => {
    setIsSaving(true);
    try {
      await onChange({ ...channels, ...changed });
    } finally {
      setIsSaving(false);
    }
  };

  return (
    <Frame>
      <Subtitle>{formatMessage(subtitleKey)}</Subtitle>
      <Hint>{formatMessage('preferences.ocdr.subtitle2')}</Hint>
      <SwitchItem
        titleKey={emailKey}
        isTopBorder={false}
        value={email}
        disabled={isSaving || (email === true && !app)}
        onValueChange={(isOn) => save({ email: isOn })}
        testID="EMAIL_SWITCH"
      />
      <SwitchItem
        titleKey={appKey}
        isTopBorder={false}
        value={app}
        disabled={isSaving || (app === true && !email)}
        onValueChange={(isOn) => save({ app: isOn })}
        testID="APP_NOTIFICATION_SWITCH"
      />
    </Frame>
  );
};

const Frame = styled.View(({ theme: { semantic, paddings } }) => ({
  padding: paddings.md,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Subtitle = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));

const Hint = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.xs,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm5,
}));
