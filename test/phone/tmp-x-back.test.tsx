import { act, screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter } from 'react-native';
import { openApp, settle, signIn } from './openApp';
import { sandbox } from './outside';
import { writeFileSync } from 'node:fs';

/** A screen opens in a tenth of a second. It only takes longer if it hangs. */
const LIMIT = 15_000;

/** Parameters of the screens that need some. All others are opened without any. */
function createParameters() {
  const workspace = [...sandbox.control.world.workspaces.values()].find(({ name }) => name === 'Tannhof Möbel');
  if (!workspace) throw new Error('The demo company has another name now');
  const chat = [...workspace.conversations.values()].find(
    ({ type, status }) => type === 'WHATS_APP' && status === 'OPEN',
  );
  const group = [...workspace.chats.values()].find(({ type, ownerId }) => type === 'GROUP' && ownerId);
  const items = workspace.chatItems.get(group?.id ?? '') ?? [];
  const conversationId = chat?.id;
  const contactId = chat?.contactId;
  const ofGroup = { id: group?.id, type: 'group' };
  const choice = { data: [{ id: '1', name: 'One' }], selectedIds: [], onSelect() {} };
  return {
    Chat: { conversationId },
    TeamchatChat: ofGroup,
    Search: { conversationId },
    ChangeCampaignDate: { id: [...workspace.campaigns.keys()][0] },
    Sender: { name: 'Ada' },
    Confirm: { titleProps: { text: 'Sure?' } },
    AsyncConfirm: { titleProps: { text: 'Sure?' } },
    QuickActions: { vertical: [{ title: 'Do it' }] },
    MessageQuickActions: { actions: [{ title: 'Do it' }] },
    Modal: { modalType: 'NO_ACCESS' },
    SingleSelectBottomSheet: choice,
    SnoozeOverview: { conversationId },
    ConversationExport: { conversationId },
    ContactProfile: { contactId, conversationId },
    EditContactProfile: { contactId, conversationId },
    RecentConversations: { id: contactId },
    Workflows: { id: contactId },
    Notes: { contactId, conversationId },
    ChatAttachments: { id: conversationId },
    ComposeTemplate: { conversationId, template: [...workspace.templates.values()][0] },
    SelectTemplate: { conversationId },
    AssignLabels: { ids: [conversationId] },
    AssignMembers: { ids: [conversationId] },
    MoveConversation: { ids: [conversationId] },
    ShareToTeamchat: { conversation: chat },
    Reactions: { variant: 'v2teamchat', id: group?.id, messageId: items.find(({ reactions }) => reactions.length)?.id },
    TransferOwnership: ofGroup,
    About: ofGroup,
    Media: ofGroup,
    Privacy: ofGroup,
    Information: ofGroup,
    Members: ofGroup,
    InviteMembers: ofGroup,
    Thread: { ...ofGroup, threadId: items.find(({ parentId }) => parentId)?.parentId },
    SingleSelect: choice,
    MultiSelect: choice,
    SelectText: { text: 'Some text' },
    SelectManualWorkflow: { conversationId, contactId },
    SelectReviewConfig: { conversationId },
  } as Record<string, object | undefined>;
}


test('back leaves each', async () => {
  openApp();
  await signIn();
  const { navigate, navigationRef, goBack } = require('@/core/navigation/navigationService');
  const { fullScreenRoutes, bottomSheetRoutes, stackModalRoutes } = require('@/app/routes');
  const { Main: _, ...others } = { ...fullScreenRoutes, ...bottomSheetRoutes, ...stackModalRoutes };
  const exit = jest.fn();
  jest.spyOn(BackHandler, 'exitApp').mockImplementation(exit);
  const parameters = createParameters();
  await settle();
  const out: string[] = [];
  const name = () => navigationRef.getCurrentRoute()?.name;
  const before = name();
  const texts = () => { const all: string[] = []; const visit = (n: any) => { if (typeof n === 'string') all.push(n); else if (Array.isArray(n)) n.forEach(visit); else if (n) visit(n.children); }; visit(screen.toJSON()); return all.slice(-25).join(' | '); };
  for (const route of Object.keys(others)) {
    await act(async () => navigate(route, parameters[route] ?? {}));
    await settle();
    const opened = name();
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
    await act(() => new Promise((r) => setTimeout(r, 750)));
    await settle();
    const after = name();
    if (opened !== route || after !== before || exit.mock.calls.length) out.push([route, opened, after, exit.mock.calls.length].join(' '));
    exit.mockClear();
    for (let i = 0; i < 4 && name() !== before; i++) await act(async () => goBack());
  }
  writeFileSync('/tmp/x-phone/back.txt', out.join('\n') + '\n' + before);
}, 300_000);
