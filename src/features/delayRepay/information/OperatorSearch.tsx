import { useState } from 'react';
import { InputText } from '@/components/forms/InputText';
import { ActionModal } from '@/components/modals/ActionModal';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { Caret, Search } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { delayRepayOperators } from './delayRepayOperators';

/** The operators whose name contains the typed text; each leads to its page for claims. */
export const OperatorSearch = () => {
  const formatMessage = useFormatMessage();
  const { icon, text: colours } = useTheme().semantic;
  const [text, setText] = useState('');
  const found = delayRepayOperators.filter(({ name }) =>
    name.toLowerCase().includes(text.toLowerCase()),
  );
  const placeholder = formatMessage('drInformation.search.placeholder');
  return (
    <>
      <Field>
        <Search width={24} height={24} color={icon.secondary} />
        <Input
          value={text}
          onChangeText={setText}
          placeholder={placeholder}
          placeholderTextColor={colours.secondary}
          aria-label={placeholder}
          autoCorrect={false}
        />
      </Field>
      {found.map(({ name, Logo, url }) => (
        <ActionModal
          key={name}
          PressableComponent={Row}
          accessibilityLabel={formatMessage('drInformation.toc.accessibility.label', { name })}
          accessibilityHintUrl={url}
          onAgree={() => openUrl(url)}
        >
          <LogoBox>
            <Logo width={24} height={24} />
          </LogoBox>
          <Name>{name}</Name>
          <Caret width={16} height={16} color={icon.secondary} />
        </ActionModal>
      ))}
    </>
  );
};

const Field = styled.View(({ theme: { semantic, margins, paddings } }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: margins.sm,
  minHeight: 48,
  paddingHorizontal: paddings.md,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Input = styled(InputText)(({ theme }) => ({
  flex: 1,
  alignSelf: 'stretch',
  minWidth: 0,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 48,
}));

const LogoBox = styled.View({
  alignItems: 'center',
  justifyContent: 'center',
  width: 40,
  height: 40,
});

const Name = styled(BodyText)({ flex: 1 });
