import { Image } from 'react-native';
import useSWR from 'swr';
import { FilePicker } from '@/components/filePicker/FilePicker';
import { BaseText } from '@/components/text/BaseText';
import { blendColors } from '@/components/text/blendColors';
import { Config } from '@/config/Config';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PickedFile } from '@/platform/imagePicker';
import { useCheckedPhoto } from '@/services/files/useCheckedPhoto';
import { getAuthAccessToken } from '@/services/session/authTokens';
import { useSession } from '@/services/session/useSession';
import { PhotoMask } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { fetchPhoto } from '../railcardsOnPhone';

const readPhoto = async ([, , address]: readonly [string, number | null, string]) => {
  const token = await getAuthAccessToken();
  return token ? fetchPhoto(address, token, Config.appTenant) : undefined;
};

interface PhotoSpaceProps {
  photo?: PickedFile;
  onChange: (photo?: PickedFile) => void;
  /** Of the railcard that is renewed: where the back end has the photo. */
  oldPhoto?: string;
  size: { readonly width: number; readonly height: number };
  /** The railcard's. */
  colour: string;
  /** What a press does, after "Tap". */
  action: MessageId;
}

/** The place of a holder's photo, which a press fills. */
export const PhotoSpace = ({
  photo,
  onChange,
  oldPhoto,
  size,
  colour,
  action,
}: PhotoSpaceProps) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  const { customerId } = useSession();
  const { data: current } = useSWR(
    oldPhoto ? (['oldRailcardPhoto', customerId, oldPhoto] as const) : null,
    readPhoto,
  );
  return (
    <FilePicker
      value={photo ? [photo] : []}
      onFileAdd={useCheckedPhoto(onChange)}
      onFileRemove={() => onChange()}
      max={1}
      label=""
      srLabel=""
      showUploadButton={!photo}
      showGallery={Boolean(photo)}
      enableDocumentUpload={false}
      galleryGridColumnNum={1}
      galleryGridGutter={0}
      isPrivate
      isJpeg
      cropEnabled
      cropWidth={size.width}
      cropHeight={size.height}
    >
      <Tile style={[size, { backgroundColor: colour }]}>
        <Mask resizeMode="cover" />
        {current && <Photo source={{ uri: current }} resizeMode="cover" />}
        <Caption>
          <CaptionText style={{ color: blendColors(colour, text.white, 0.4) }}>
            {formatMessage('drc.photo.tap')}
            <CaptionText>{formatMessage(action)}</CaptionText>
          </CaptionText>
        </Caption>
      </Tile>
    </FilePicker>
  );
};

const Tile = styled.View(({ theme }) => ({
  justifyContent: 'flex-end',
  overflow: 'hidden',
  borderRadius: theme.radius.sm,
}));

const whole = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' } as const;

const Mask = styled(PhotoMask)(whole);

const Photo = styled(Image)(whole);

const Caption = styled.View(({ theme }) => ({
  padding: theme.paddings.sm,
  backgroundColor: theme.modals.blackTransparent85,
}));

const CaptionText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 700,
  textAlign: 'center',
}));
