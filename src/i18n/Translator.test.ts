/*
 * Checks the finished texts through the public translator, mostly in English, with Spanish and
 * Portuguese for grammar that English lacks. The cases cover placeholders, writing direction,
 * plurals, unknown values and the sentences of the activity log. All tests share one translator
 * and the one global language, which is set back before each test.
 */
import type { Person } from '@/model/people';
import { format } from './format';
import { getTranslator } from './getTranslator';
import { i18n } from './i18n';
import { registerTranslatorSources } from './sources';

/**
 * Created once, before any language is set. It still gives Spanish and Portuguese texts later,
 * because each text is looked up when its function is called.
 */
const t = getTranslator();

// Some tests change the language, and it would otherwise carry over to the next one.
beforeEach(() => i18n.changeLocale('en'));

test('all placeholders are filled, also with 0, except for those without a value', () => {
  // The second value looks like a placeholder itself. It has to stay as it is, so inserted values
  // must not be searched again.
  expect(format('{0} of {1}, {0}', [0, '{0}'])).toBe('0 of {0}, 0');
  // `{1}` has no value and stays visible. `{01}` is not read as `{1}` or `{0}`.
  expect(format('{0} {1} {01}', ['a'])).toBe('a {1} {01}');
});

test('an Arabic or Hebrew name keeps its place in a sentence, and is plain in a text for the customer', () => {
  // The left-to-right mark keeps the sentence in its direction, and the isolate marks keep the name in its own.
  const marked = (name: string) => `\u200e\u2068${name}\u2069`;
  // The arguments are the old inbox, the new inbox and the performer, although the sentence starts
  // with the performer. "Support" gets no marks, since it already runs from left to right.
  expect(t.activityLog.inbox.title('ליאת', 'Support', 'يوسف')).toBe(
    `${marked('يوسف')} has moved the chat from\n${marked('ליאת')} to Support`,
  );
  expect(t.conversation.timeline.controllerQuickMessage.message('يوسف')).toBe('Hi يوسف, ');
});

// The rule for 0 belongs to the single text: the first two expectations differ in just that. A
// missing count gives the singular, and a string such as "99+" gives the plural.
test('counts choose between singular and plural, some with the singular for 0 and some not', () => {
  expect(t.inbox.quickActions.multiselect.title(0)).toBe('0 Chat selected');
  expect(t.inbox.multipleSelectionCount(0)).toBe('0 Chats selected');
  expect(t.selectAttachments.save(1)).toBe('Attach 1 element');
  expect(t.selectAttachments.save(2)).toBe('Attach 2 elements');
  expect(t.conversation.minutesLeft(1)).toBe('1 minute left to reply');
  expect(t.conversation.minutesLeft(0)).toBe('0 min to reply');
  expect(t.conversation.timeline.email.attachmentsCount()).toBe('1 attachment');
  expect(t.teamchat.chat.banners.unreadMessages(1)).toBe('1 unread message');
  expect(t.teamchat.chat.banners.unreadMessages('99+')).toBe('99+ unread messages');
  expect(t.teamchat.chat.timeline.replies.count(1)).toBe('1 Answer');
  expect(t.teamchat.chat.timeline.replies.new('99+')).toBe('99+ new Answers');
});

// Here the adjective changes along with the noun: "nueva Respuesta" for 1, "nuevas Respuestas" for
// 3.
test('"new" has a singular and a plural form in languages that need them', async () => {
  await i18n.changeLocale('es');
  expect([1, 3].map((count) => t.teamchat.chat.timeline.replies.new(count))).toEqual([
    '1 nueva Respuesta',
    '3 nuevas Respuestas',
  ]);
});

// The fallback differs from text to text: the value itself for a tab, an empty string for a search
// type, `undefined` for a medium. Callers have to expect the one that belongs to their text.
test('the text depends on the given value, and there is a result for unknown ones too', () => {
  expect(t.tabs.getTabName('Team Chat')).toBe('Team Chat');
  expect(t.tabs.getTabName('Elsewhere')).toBe('Elsewhere');
  expect(t.search.type('MAIL')).toBe('Email');
  expect(t.search.type('FAX')).toBe('');
  expect(t.conversation.timeline.senders.sender('USER')).toBe('');
  expect(t.conversation.timeline.senders.sender(null)).toBe('Automatic message');
  expect(t.conversation.timeline.controllerReplyToMessage.media('sticker')).toBeUndefined();
  expect(t.conversation.timeline.controllerReplyToMessage.author('Ada', 'self')).toBe('Ada (You)');
  // The same error reads differently by channel, so both arguments matter.
  expect(t.conversation.getConversationError('SMS', 'TIME_WINDOW_ENDED')).toMatch(/channel has been removed/);
  expect(t.conversation.getConversationError('FACEBOOK_MESSENGER', 'TIME_WINDOW_ENDED')).toMatch(/expired/);
  expect(t.attachments.getType('application/pdf')).toBe('PDF');
  expect(t.attachments.overview.getType('audio/mp4')).toBe('File');
  expect(t.onboarding.title(5)).toBe(t.onboarding.title(0));
  expect(t.onboarding.carousel.title(5)).toBe('title');
});

describe('activity log', () => {
  // The two ids differ on purpose: with equal ones, the assignment test below could not show which
  // of them is compared.
  const makePerson = (id: string, firstName: string): Person => ({ id, globalId: `g-${id}`, firstName, lastName: '' });
  const [ada, grace] = [makePerson('1', 'Ada'), makePerson('2', 'Grace')];

  test('a sentence without a performer is about the signed-in user', () => {
    expect(t.activityLog.status.title('DONE')).toBe('You have marked the chat as done');
    expect(t.activityLog.status.title('DONE', 'Ada')).toBe('Ada has marked the chat as done');
    expect(t.activityLog.status.title('UNHEARD_OF', 'Ada')).toBe('Ada has ');
    expect(t.activityLog.inbox.title('Sales', 'Support', 'Ada')).toBe('Ada has moved the chat from\nSales to Support');
  });

  // English puts "You have" in front. Portuguese drops the subject, so the verb comes first and
  // needs a capital: "Marcou" alone, but "marcou" after a name.
  test('in languages without auxiliary verbs the sentence about the signed-in user begins with the verb', async () => {
    await i18n.changeLocale('pt');
    expect(t.activityLog.status.title('DONE')).toBe('Marcou a conversa como concluída');
    expect(t.activityLog.status.title('DONE', 'Ada')).toBe('Ada marcou a conversa como concluída');
  });

  // One label is named plainly and two are both named. From three on, the first is named and the
  // rest counted: A, B and C give "A and 2 others". `CLEAR` needs no names.
  test.each([
    ['ADDED', ['A'], 'Ada has added the label A'],
    ['ADDED', ['A', 'B'], 'Ada has the label [@A and B] added'],
    ['REMOVED', ['A', 'B', 'C'], 'Ada has the label [@A and 2 others] removed'],
    ['CLEAR', [], 'Ada has all labels removed'],
  ])('labels %s %j', (operation, names, sentence) => {
    expect(t.activityLog.labels.title('Ada', names, operation)).toBe(sentence);
  });

  // Ada counts as the signed-in user because her `id` "1" equals the registered `globalId`; her
  // own `globalId` is "g-1". "Tim" is nobody's name in the entry, so its appearance proves that
  // the names come from the registered source.
  test('an assignment uses the registered sources for the signed-in user and the names', () => {
    registerTranslatorSources({
      getSignedInUserIds: () => ({ id: 'elsewhere', globalId: '1' }),
      getPerformerName: ({ assignedToUsers }) => [assignedToUsers[0]?.firstName ?? '', 'Tim'],
    });
    const entry = { assignedToUsers: [grace], assignedByUser: ada, operation: 'ADDED' };
    expect(t.activityLog.assignees.title(entry)).toBe('You have Grace assigned to the chat');
    expect(t.activityLog.assignees.title({ ...entry, assignedByUser: grace, assignedToUsers: [ada, grace] })).toBe(
      'Grace has [@Ada and Tim] assigned to the chat',
    );
  });
});

test('a wrong key or a missing argument does not compile', () => {
  // @ts-expect-error no such text
  t._t('inbox.drawer.attic');
  // @ts-expect-error a name has to be given
  t.campaigns.creator();
  // @ts-expect-error no such accessor
  expect(t.inbox.drawer.attic).toBeUndefined();
});
