import { useState } from 'react';
import { OutlinedButton } from '@/components/buttons/OutlinedButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { VariantText } from '@/components/text/VariantText';
import { Config } from '@/config/Config';
import { USER_CENTRICS_TEMPLATES } from '@/config/consent';
import type { ConsentQuestion } from '@/platform/vendors/local/consent';
import { styled } from '@/theme/styled';

/* Not among the app's translated texts: the consent service's dialog comes with its own. */
const purposes: Readonly<Record<USER_CENTRICS_TEMPLATES, string>> = {
  [USER_CENTRICS_TEMPLATES.FIREBASE_ANALYTICS]: 'Count how the app is used',
  [USER_CENTRICS_TEMPLATES.FIREBASE_GOOGLE_ANALYTICS]: 'Keep those counts on this phone',
  [USER_CENTRICS_TEMPLATES.MIXPANEL]: 'Study how customers find their way through the app',
  [USER_CENTRICS_TEMPLATES.SENTRY]: 'Report crashes and errors',
  [USER_CENTRICS_TEMPLATES.BRANCH]: 'See which links and adverts led to the app',
  [USER_CENTRICS_TEMPLATES.FIREBASE_GOOGLE_ANALYTICS_ADVERTISING]: 'Measure and tailor adverts',
  [USER_CENTRICS_TEMPLATES.FACEBOOK]: 'Share purchases with a social network',
};
const templates = Object.keys(purposes);

const texts = {
  title: 'Your privacy',
  introduction: `${Config.appDisplayName} works the same whatever you choose. With your permission it also does the following. You can change your mind in the menu at any time.`,
  acceptAll: 'Accept all',
  refuseAll: 'Refuse all',
  choose: 'Choose',
  save: 'Save my choices',
};

/**
 * Stands in for the consent service's own dialog in development builds. The first question cannot be
 * closed without an answer.
 */
export const ConsentLayer = ({ isFirst, consents, answer }: ConsentQuestion) => {
  const [isChoosing, setIsChoosing] = useState(!isFirst);
  const [allowed, setAllowed] = useState(
    () => new Set(consents.filter(({ status }) => status).map(({ templateId }) => templateId)),
  );

  const answerWith = (isAllowed: (templateId: string) => boolean) =>
    answer(templates.map((templateId) => ({ templateId, status: isAllowed(templateId) })));

  const toggle = (templateId: string) =>
    setAllowed((before) => {
      const after = new Set(before);
      if (!after.delete(templateId)) {
        after.add(templateId);
      }
      return after;
    });

  return (
    <BottomSheet
      isVisible
      label={texts.title}
      onClose={isFirst ? undefined : () => answer(consents)}
      // At the start there is nothing to slide over, and a press on buttons that still move is lost.
      showDuration={isFirst ? 0 : undefined}
    >
      <Panel>
        <Content>
          <VariantText variant="titleLarge" role="heading">
            {texts.title}
          </VariantText>
          <VariantText variant="bodyMedium">{texts.introduction}</VariantText>
          {isChoosing ? (
            Object.entries(purposes).map(([templateId, purpose]) => (
              <FormCheckboxInput
                key={templateId}
                label={purpose}
                labelSize={16}
                value={allowed.has(templateId)}
                onValueChange={() => toggle(templateId)}
              />
            ))
          ) : (
            <VariantText variant="bodyMedium">
              {Object.values(purposes)
                .map((purpose) => `• ${purpose}`)
                .join('\n')}
            </VariantText>
          )}
        </Content>
        <Buttons>
          {isChoosing ? (
            <PrimaryButton onPress={() => answerWith((templateId) => allowed.has(templateId))}>
              {texts.save}
            </PrimaryButton>
          ) : (
            <>
              <PrimaryButton onPress={() => answerWith(() => true)}>
                {texts.acceptAll}
              </PrimaryButton>
              <PrimaryButton onPress={() => answerWith(() => false)}>
                {texts.refuseAll}
              </PrimaryButton>
              <OutlinedButton onPress={() => setIsChoosing(true)}>{texts.choose}</OutlinedButton>
            </>
          )}
        </Buttons>
      </Panel>
    </BottomSheet>
  );
};

const Panel = styled.View(({ theme }) => ({
  flexShrink: 1,
  borderRadius: theme.radius.lg6,
  backgroundColor: theme.semantic.background.app,
}));

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.paddings.md, padding: theme.paddings.lg },
}))({ flexGrow: 0, flexShrink: 1 });

const Buttons = styled.View(({ theme }) => ({
  gap: theme.paddings.sm,
  padding: theme.paddings.lg,
  paddingTop: 0,
}));
