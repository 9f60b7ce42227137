import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

type InformationPageProps = PropsWithChildren<{
  title: string;
  titleSRLabel?: string;
}>;

/** A screen of texts and rows that scrolls below its header. */
export const InformationPage = ({ title, titleSRLabel, children }: InformationPageProps) => {
  const navigation = useNavigation();
  const header = useRef<View>(null);
  useOnLoadFocus(header);

  return (
    <DefaultSafeAreaView edges={['top']}>
      <NavigationHeader
        focusRef={header}
        title={title}
        titleSRLabel={titleSRLabel}
        onGoBackPressed={navigation.goBack}
      />
      <Content>{children}</Content>
    </DefaultSafeAreaView>
  );
};

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: {
    gap: theme.margins.lg,
    padding: theme.paddings.md,
    paddingBottom: theme.paddings.xxl,
  },
}))({ flex: 1 });

/** Keeps a heading together with what belongs to it. */
export const InformationSection = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Section>
    <SectionTitle role="heading">{title}</SectionTitle>
    {children}
  </Section>
);

const Section = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const SectionTitle = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

export const InformationText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  lineHeight: 22,
}));
