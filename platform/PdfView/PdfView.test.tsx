import { act, render, screen } from '@testing-library/react-native';
import { PdfView } from '.';

const mockFiles = new Set<string>();
jest.mock('expo-file-system', () => ({
  File: class {
    uri: string;
    constructor(address: string) {
      this.uri = address;
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    delete() {
      if (!mockFiles.delete(this.uri)) throw new Error('There is no such file');
    }
  },
}));

test('the copy of a document goes with its view, and a copy that is gone already breaks nothing', () => {
  const uri = 'https://insurer.example/report.pdf';
  const load = () => {
    render(<PdfView uri={uri} onError={() => {}} />);
    act(() => screen.root.props.onLoadComplete(1, '/cache/report.pdf'));
  };
  mockFiles.add('file:///cache/report.pdf');
  load();
  screen.unmount();
  expect(mockFiles.size).toBe(0);
  load();
  expect(() => screen.unmount()).not.toThrow();
});
