/*
 * Gives each document a page in a pager: a PDF view where the address is recognised as a PDF, a
 * picture for everything else, unknown kinds included. The PDF view gets no confirm, back or share
 * props, so no buttons appear below it.
 */
import { useState } from 'react';
import { Pager } from '../../kit/Pager';
import type { Navigation } from '../../shell/navigation/types';
import { getDocumentType } from '../../shell/utilities';
import { DocumentImage } from './DocumentImage';
import { messages } from './messages';
import { PdfDocumentView } from './PdfDocumentView';

type Props = { documents: string[]; navigation: Navigation };

/** Documents of different kinds, a page for each. */
export function TabbedDocumentViewer({ documents, navigation }: Props) {
  const [index, setIndex] = useState(0);
  return (
    <Pager fills messages={messages} index={index} onIndexChange={setIndex}>
      {documents.map((address) =>
        getDocumentType(address) === 'pdf' ? (
          <PdfDocumentView key={address} documentUri={address} navigation={navigation} />
        ) : (
          <DocumentImage key={address} image={address} />
        ),
      )}
    </Pager>
  );
}
