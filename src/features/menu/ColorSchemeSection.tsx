import { Pressable } from 'react-native';
import { pressOnSpace } from '@/components/forms/pressOnSpace';
import { RadioInputItem } from '@/components/forms/RadioInputItem';
import { SmallText } from '@/components/text/presets';
import { ColorSchemaOptions } from '@/config/appearance';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getSettings, setColorSchema } from '@/services/settings/settingsSlice';
import { useDispatch, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { SettingsCard, SettingsTitle } from './SettingsCard';

const options = [
  ['on', ColorSchemaOptions.DARK],
  ['off', ColorSchemaOptions.LIGHT],
  ['device', ColorSchemaOptions.DEVICE],
] as const;

/** Chooses between the dark theme, the light one and what the phone is set to. */
export const ColorSchemeSection = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { colorSchema } = useSelector(getSettings);

  return (
    <SettingsCard>
      <SettingsTitle role="heading">
        {formatMessage('settingsScreen.darkModeSection.title')}
      </SettingsTitle>
      <SmallText>{formatMessage('settingsScreen.darkModeSection.subTitle')}</SmallText>
      {options.map(([name, value]) => {
        const selected = value === colorSchema;
        const select = () => {
          dispatch(setColorSchema(value));
        };
        return (
          <Option
            key={name}
            role="radio"
            aria-checked={selected}
            aria-label={formatMessage('settingsScreen.darkModeSection.radio.sr.label', {
              label: formatMessage(`settingsScreen.darkModeSection.radio.option.sr.${name}`),
              selected,
            })}
            hitSlop={10}
            onPress={select}
            {...pressOnSpace(select)}
          >
            <RadioInputItem
              selected={selected}
              label={formatMessage(`settingsScreen.darkModeSection.radio.option.${name}`)}
              marginBottom={false}
            />
          </Option>
        );
      })}
    </SettingsCard>
  );
};

const Option = styled(Pressable)({ minHeight: 34, justifyContent: 'center' });
