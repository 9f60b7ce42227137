import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './pdf';
import { openAddress } from './system';

export const showsPageNumbers: boolean = false;

const FIT_WIDTH = 0;

export const PdfView = ({ url, onLoaded, onPageChanged, onFailed }: PdfViewProps) => (
  <Pdf
    source={{ uri: url, cache: true }}
    trustAllCerts={false}
    fitPolicy={FIT_WIDTH}
    onLoadComplete={onLoaded}
    onPageChanged={onPageChanged}
    onError={onFailed}
    onPressLink={(address) => {
      openAddress(address).catch(() => {});
    }}
    style={styles.view}
  />
);

// The viewer's default background is grey.
const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: 'transparent' } });
