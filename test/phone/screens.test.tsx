import { act, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import type { AuthorizedRouteParams as Params } from '@/core/navigation/types';
import { countTexts, openApp, settle, signIn, takeComplaints } from './openApp';
import { outside, sandbox } from './outside';

/** A screen opens in a tenth of a second. It only takes longer if it hangs. */
const LIMIT = 15_000;

type IsOptional<Parameters> = undefined extends Parameters ? true : object extends Parameters ? true : false;
/** With a row for each screen that cannot open without parameters, so that the type checker asks for that of a new one. */
type Needed = { [Name in keyof Params as IsOptional<Params[Name]> extends true ? never : Name]: object };

/** Parameters of the screens that need some. All others are opened without any. */
function createParameters(): Record<string, object | undefined> {
  const workspace = [...sandbox.control.world.workspaces.values()].find(({ name }) => name === 'Tannhof Möbel');
  if (!workspace) throw new Error('The demo company has another name now');
  const chat = [...workspace.conversations.values()].find(
    ({ type, status }) => type === 'WHATS_APP' && status === 'OPEN',
  );
  const group = [...workspace.chats.values()].find(({ type, ownerId }) => type === 'GROUP' && ownerId);
  const items = workspace.chatItems.get(group?.id ?? '') ?? [];
  const reacted = items.find(({ reactions }) => reactions.length);
  const reply = items.find(({ parentId }) => parentId);
  // Without ids the screens would only draw what they show while they load.
  if (!chat || !group || !reacted || !reply) throw new Error('The demo data has changed');
  const { id: conversationId, contactId } = chat;
  const ofGroup = { id: group.id, type: 'group' };
  const choice = { data: [{ id: '1', name: 'One' }], selectedIds: [], onSelect() {} };
  return {
    Chat: { conversationId },
    TeamchatChat: ofGroup,
    Search: { conversationId },
    ChangeCampaignDate: { id: [...workspace.campaigns.keys()][0] },
    Sender: { name: 'Ada' },
    Confirm: { titleProps: { text: 'Sure?' } },
    AsyncConfirm: { titleProps: { text: 'Sure?' } },
    DownloadProgress: { attachment: {} },
    QuickActions: { vertical: [{ title: 'Do it' }] },
    MessageQuickActions: { actions: [{ title: 'Do it' }] },
    Modal: { modalType: 'NO_ACCESS' },
    SingleSelectBottomSheet: choice,
    SnoozeOverview: { conversationId },
    ConversationExport: { conversationId },
    ContactProfile: { contactId, conversationId },
    EditContactProfile: { contactId, conversationId },
    RecentConversations: { id: contactId, fromConversationId: conversationId },
    Workflows: { id: contactId },
    Notes: { contactId, conversationId },
    ChatAttachments: { id: conversationId },
    ComposeTemplate: { conversationId, template: [...workspace.templates.values()][0] },
    SelectTemplate: { conversationId },
    AddContact: { onAdded() {}, onContactExistsError() {} },
    AssignLabels: { ids: [conversationId] },
    AssignMembers: { ids: [conversationId] },
    MoveConversation: { ids: [conversationId] },
    ShareToTeamchat: { conversation: chat },
    Reactions: { variant: 'v2teamchat', id: group.id, messageId: reacted.id },
    TransferOwnership: ofGroup,
    About: ofGroup,
    Media: ofGroup,
    Privacy: ofGroup,
    Information: ofGroup,
    Members: ofGroup,
    InviteMembers: ofGroup,
    Thread: { ...ofGroup, threadId: reply.parentId },
    SingleSelect: choice,
    MultiSelect: choice,
    SelectText: { text: 'Some text' },
    SelectManualWorkflow: { conversationId, contactId },
    SelectReviewConfig: { conversationId },
  } satisfies Needed & Partial<Record<keyof Params, object>>;
}

/** Opens a screen and returns what is wrong with it. */
async function visit(name: string, parameters: object = {}) {
  const { navigate } = require('@/core/navigation/navigationService');
  const before = countTexts();
  await act(async () => navigate(name, parameters));
  await settle();
  const [complaint] = takeComplaints();
  if (complaint && screen.queryByText(/app has crashed/)) throw new Error(`It breaks the app: ${complaint}`);
  if (complaint) return complaint.slice(0, 1000);
  const fields = screen.UNSAFE_queryAllByType(TextInput);
  if (fields.some(({ props }) => props.allowFontScaling !== false)) return 'The text of a field can outgrow the field';
  // The tab `Home` is open already, so it adds nothing.
  return name === 'Home' || countTexts() > before ? undefined : 'It stays empty';
}

test('every screen and sheet draws something, and nothing breaks', async () => {
  openApp();
  await signIn();
  const { goBack } = require('@/core/navigation/navigationService');
  const { tabRoutes, fullScreenRoutes, bottomSheetRoutes, stackModalRoutes } = require('@/app/routes');
  const { Main: _, ...others } = { ...fullScreenRoutes, ...bottomSheetRoutes, ...stackModalRoutes };
  const parameters = createParameters();
  const wrong: Record<string, string> = {};
  await settle();

  for (const name of [...Object.keys(tabRoutes), ...Object.keys(others)]) {
    const fault = await outside
      .endAfter(LIMIT, () => visit(name, parameters[name]))
      .catch((error) => {
        throw new Error(`${name}: ${error.message}`);
      });
    if (fault) wrong[name] = fault;
    if (name in others) await act(async () => goBack());
  }
  expect(wrong).toEqual({});
}, 300_000);

test('a screen whose code breaks is reported, and does not stay empty', async () => {
  const { SentryProvider } = require('@/app/providers/observability');
  const { crashReporting } = require('@/platform/crashReporting');
  const { onFirstUse } = require('@/design/shared/onFirstUse');
  const report = jest.spyOn(crashReporting, 'captureException');
  const error = new Error('Broken');
  const Broken = onFirstUse(() => Promise.reject(error));
  render(
    <SentryProvider>
      <Broken />
    </SentryProvider>,
  );
  await screen.findByText(/app has crashed/);
  expect(report).toHaveBeenCalledWith(error, expect.anything());
});
