/*
 * Chooses the viewer for the documents in the route params: tabs, a carousel of pictures, or a
 * single PDF. It also keeps the closing in one place, so that confirming hands the documents to
 * the caller, leaves the page and marks it as ended, in that order. Without documents there is
 * only a notice.
 */
import { useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { PickedFile } from '../../../platform/device/filePicker';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { endPages } from '../../shell/navigation/endedPages';
import type { ScreenProps } from '../../shell/navigation/types';
import { ImageDocumentCarousel } from './ImageDocumentCarousel';
import { messages } from './messages';
import { PdfDocumentView } from './PdfDocumentView';
import type { DocumentViewerParams } from './params';
import { TabbedDocumentViewer } from './TabbedDocumentViewer';

type Props = ScreenProps<DocumentViewerParams>;

/** Shows documents: a PDF, pictures that may be about to be sent, or a mixed row of both. */
export default function DocumentViewerScreen({ navigation, route }: Props) {
  const { headerTitle } = route.params ?? {};
  return (
    <Screen
      testID="documentViewerScreen"
      navigation={navigation}
      headerTitle={headerTitle ?? messages.header}
      useScrollView={false}
      isFlush
    >
      <Documents navigation={navigation} {...route.params} />
    </Screen>
  );
}

const addressOf = (document: DocumentViewerParams['documents'][number]) =>
  typeof document === 'string' ? document : document.path;

function Documents({ navigation, ...params }: Pick<Props, 'navigation'> & Partial<DocumentViewerParams>) {
  const { documents = [], documentType = 'pdf', viewType, onConfirm, onGoBack, shareButton, headerTitle } = params;
  const { key } = useRoute();
  const dispatch = useDispatch();
  const [first] = documents;
  if (!first) return <Notice message={messages.noDocument} />;

  const goBack = () => {
    if (navigation.isFocused()) navigation.goBack(); // once, however often it is pressed
  };
  const confirm = (confirmed: DocumentViewerParams['documents']) => {
    // Once the page has been left, a second press must not hand over the same documents again.
    if (!navigation.isFocused()) return;
    // The documents are passed on as they were given. For a PDF opened by its address that means
    // the address string, which is why FileSelection ignores this argument there and uses its own
    // files.
    onConfirm?.(confirmed as PickedFile[]);
    goBack();
    // Only the key of this very route is named, since several viewers can be in the stack at once.
    dispatch(endPages({ keys: [key], target: 'back' }));
  };
  // This comes before the check of documentType, because "tab" has to win even when a type is
  // given as well.
  if (viewType === 'tab') return <TabbedDocumentViewer documents={documents.map(addressOf)} navigation={navigation} />;
  // onConfirm stands after the spread so that the guarded confirm replaces the caller's own
  // function.
  if (documentType !== 'pdf') return <ImageDocumentCarousel {...params} documents={documents} onConfirm={confirm} />;
  return (
    <PdfDocumentView
      documentUri={addressOf(first)}
      onConfirm={onConfirm && (() => confirm(documents))}
      onGoBack={onGoBack && goBack}
      shareButton={shareButton}
      title={headerTitle}
      navigation={navigation}
    />
  );
}
