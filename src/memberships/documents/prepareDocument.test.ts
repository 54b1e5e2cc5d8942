import { addDocument, prepareDocument } from './prepareDocument';

const uri = 'file:///cache/1';

test.each([
  {
    file: { name: 'me.jpg', mimeType: 'image/jpeg' },
    sent: { fileName: 'me.jpg', type: 'image/jpeg' },
  },
  {
    file: { mimeType: 'application/pdf' },
    sent: { fileName: 'Photo ID.pdf', type: 'application/pdf' },
  },
  { file: {}, sent: { fileName: 'Photo ID.png', type: 'image/png' } },
])('$file is sent as $sent', ({ file, sent }) => {
  expect(prepareDocument('Photo ID', { uri, ...file })).toEqual({
    uri,
    documentName: 'Photo ID',
    ...sent,
  });
});

test('a document that is picked again keeps its place', () => {
  const pick = (documentName: string, name: string) => prepareDocument(documentName, { uri, name });
  const documents = [
    pick('Photo ID', 'old.png'),
    pick('Address', 'bill.pdf'),
    pick('Photo ID', 'new.png'),
  ].reduce(addDocument, []);
  expect(documents.map(({ fileName }) => fileName)).toEqual(['new.png', 'bill.pdf']);
});
