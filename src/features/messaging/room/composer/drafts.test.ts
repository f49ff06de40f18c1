import { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { DraftStore } from './DraftStore';
import { withoutArrived } from './withoutArrived';

const file = { type: 'application/pdf', name: 'plan.pdf', uri: 'file:///plan.pdf' };

it('puts what could not be sent in front of what was written since', () => {
  const drafts = new DraftStore();
  drafts.write('room', { text: 'First', file });
  const failed = drafts.take('room');
  expect(drafts.read('room')).toEqual({ text: '' });
  drafts.write('room', { text: 'Second' });
  drafts.putBack('room', failed);
  expect(drafts.read('room')).toEqual({ text: 'First\nSecond', file });
  expect(drafts.read('elsewhere')).toEqual({ text: '' });
});

it('keeps the text that came back while a file was chosen', () => {
  const drafts = new DraftStore();
  drafts.putBack('room', { text: 'First' });
  drafts.change('room', { file });
  expect(drafts.read('room')).toEqual({ text: 'First', file });
});

const message = (_id: string, memberId: string, text: string, attachmentName?: string) =>
  Object.assign(new ChatMessage(), { _id, memberId, message: text, attachmentName });

it.each([
  [
    'a new one that says the same',
    [message('2', 'me', 'Hi'), message('1', 'me', 'Hi')],
    'and more',
  ],
  ['only one from before', [message('1', 'me', 'Hi')], 'Hi \nand more'],
  [
    'the same of somebody else',
    [message('2', 'ben', 'Hi'), message('1', 'me', 'Hi')],
    'Hi \nand more',
  ],
  [
    'one with a file',
    [message('2', 'me', 'Hi', 'a.pdf'), message('1', 'me', 'Hi')],
    'Hi \nand more',
  ],
])(
  'after a lost answer, with %s in the room, this is still to be sent: %#',
  (_case, held, text) => {
    // The keyboard has put a blank behind the word, and the service has taken it away.
    const draft = { text: 'Hi \nand more', attempt: { text: 'Hi ', after: '1' } };
    expect(withoutArrived(draft, held, 'me').text).toBe(text);
  },
);
