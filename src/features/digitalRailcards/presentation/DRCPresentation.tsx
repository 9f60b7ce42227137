/*
 * Shows one railcard full screen, with its holders, details, number and Aztec code. The railcard
 * arrives in the route parameters, and `getFace` gives the colours that background, texts and code
 * share. While the screen is open, hooks take care of focus, status bar, screenshots and
 * brightness. Pressing the code opens it in a dialog, whose visibility is the only state held
 * here.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { AztecCode } from '@/components/barcode/AztecCode';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { useStatusBarDynamicStyle } from '@/components/layout/useStatusBarStyle';
import { BaseText } from '@/components/text/BaseText';
import { BarStyles } from '@/config/appearance';
import { useConfig } from '@/config/Config';
import { DRC_TYPE } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useBlockedScreenshots } from '@/services/screen/useBlockedScreenshots';
import { useTicketBrightness } from '@/services/screen/useTicketBrightness';
import { Cross } from '@/theme/icons/controls';
import { DrcInfo } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { InfoModal } from '../InfoModal';
import type { RailcardPresentationParameters } from '../railcardsParameters';
import { getDRCShortName } from '../railcardTexts';
import { HolderPhotos } from './HolderPhotos';
import { QRModal } from './QRModal';
import { RailcardBackground } from './RailcardBackground';
import { RailcardDetails } from './RailcardDetails';
import { RailHoloView } from './RailHoloView';
import { getFace, scaled } from './railcardFace';

/** Not scaled: readers need it as large on small phones. */
const CODE_SIZE = 160;
/**
 * The types that can have a second holder. Typed as plain strings, so that `includes` accepts
 * whatever code a railcard carries.
 */
const forTwo: readonly string[] = [DRC_TYPE['2TR'], DRC_TYPE.FAM];

interface DRCPresentationProps {
  route: { params: RailcardPresentationParameters };
}

/** A railcard for staff and gates. */
export const DRCPresentation = ({ route }: DRCPresentationProps) => {
  const { railcard } = route.params;
  const { barcode, railcardCode, railcardNumber } = railcard;
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { environmentType } = useConfig();
  const header = useRef<View>(null);
  // Kept here and not in the dialog, because the code on the railcard opens it and the dialog
  // itself asks to close.
  const [isCodeLarge, setIsCodeLarge] = useState(false);
  const face = getFace(railcard);
  // Needs both a type for two and a photo id of the second holder. A 2TR railcard without that id
  // is drawn as one for a single holder, in the photos and the details alike.
  const hasSecondHolder = forTwo.includes(railcardCode) && Boolean(railcard.secondaryPhotoUUID);
  // Serves as the visible title and as the header's label for screen readers. TSU keeps its short
  // name alone. No space is put between the two parts, so one that is wanted has to be in the
  // dictionary's text.
  const name =
    getDRCShortName(railcard, formatMessage) +
    (railcardCode === DRC_TYPE.TSU ? '' : formatMessage('drc.presentation.railcard'));
  // Works through the ref that `NavigationHeader` gets as `focusRef`; the two have to stay
  // connected.
  useOnLoadFocus(header);
  // Takes the top colour of the face, so the status bar blends into the upper edge of the
  // background.
  useStatusBarDynamicStyle(BarStyles.DARK, face.top);
  // The block holds only while this screen is open: opening it blocks, and going back allows
  // screenshots again.
  useBlockedScreenshots(Routes.DRC_PRESENTATION);
  useTicketBrightness();

  // Later children lie above earlier ones: first the background, then the content, then the
  // specimen mark outside 'PROD'. The mark lets touches through, so the code beneath it can still
  // be pressed, and it is hidden from screen readers. Without a barcode both the code and its
  // dialog are left out.
  return (
    <Screen>
      <RailcardBackground top={face.top} bottom={face.bottom} />
      <Content>
        <NavigationHeader
          focusRef={header}
          titleSRLabel={name}
          onGoBackPressed={navigation.goBack}
          leftSection={
            <Close
              role="button"
              aria-label={formatMessage('drc.ordering.infoModal.close')}
              hitSlop={15}
              onPress={navigation.goBack}
            >
              <Cross width={scaled(25)} height={scaled(25)} color={face.text} />
            </Close>
          }
          rightSection={
            <InfoModal railcard={railcard}>
              <DrcInfo width={scaled(20)} height={scaled(20)} color={face.text} />
            </InfoModal>
          }
        />
        <Title style={{ color: face.text }}>{name}</Title>
        <HolderPhotos railcard={railcard} hasSecondHolder={hasSecondHolder} />
        <RailcardDetails railcard={railcard} hasSecondHolder={hasSecondHolder} />
        <RailHoloView logoColor={face.top} />
        {barcode && (
          <Code
            role="button"
            aria-label={formatMessage('drc.presentation.enlargeBarcode.sr')}
            onPress={() => setIsCodeLarge(true)}
          >
            <AztecCode
              text={barcode}
              size={CODE_SIZE}
              color={face.top}
              backgroundColor={face.codeBackground}
            />
          </Code>
        )}
        <RailcardNumber style={{ color: face.text }}>
          {formatMessage('drc.presentation.railcardNumber', { railcardNumber })}
        </RailcardNumber>
      </Content>
      {environmentType !== 'PROD' && (
        <Specimen aria-hidden pointerEvents="none">
          <SpecimenText>{formatMessage('drc.presentation.specimen')}</SpecimenText>
        </Specimen>
      )}
      {barcode && (
        <QRModal
          encodedValue={barcode}
          isVisible={isCodeLarge}
          backgroundColor={face.top}
          onClose={() => setIsCodeLarge(false)}
        />
      )}
    </Screen>
  );
};

/**
 * Fills the height available, and is the parent against which the absolute `Specimen` is placed.
 */
const Screen = styled(SafeAreaViewComponent)({ flex: 1 });

/** Scrolls when large texts leave no room for the barcode. */
const Content = styled.ScrollView.attrs(() => ({
  contentContainerStyle: { flexGrow: 1, gap: scaled(8), paddingBottom: scaled(8) },
}))({ flex: 1 });

const Close = styled.Pressable({ flex: 1 });

const Title = styled(BaseText)({ fontSize: scaled(18), fontWeight: 700, textAlign: 'center' });

/**
 * Centring makes the pressable area as wide as the code and not as the whole row. The margin is
 * unscaled, like the code.
 */
const Code = styled.Pressable({ alignSelf: 'center', marginHorizontal: 24 });

/**
 * On small phones scaling alone would make the number hard to read, so 12 is the floor: a scaled
 * size of 10 gives 12, and 14 stays 14.
 */
const RailcardNumber = styled(BaseText)({
  fontSize: Math.max(scaled(12), 12),
  textAlign: 'center',
});

/**
 * Absolute, so that showing or omitting the mark does not move the rest of the railcard.
 */
const Specimen = styled.View({
  position: 'absolute',
  top: scaled(240),
  left: scaled(24),
  transform: [{ rotate: '-45deg' }],
});

/**
 * Half transparent, so that what lies under the mark can still be read.
 */
const SpecimenText = styled(BaseText)(({ theme }) => ({
  color: theme.colors.white,
  fontSize: theme.fontSizes.xxl,
  letterSpacing: 2,
  opacity: 0.5,
}));
