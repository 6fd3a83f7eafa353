/*
 * Collects ready-made text styles, named by the place where they are used. Each entry but
 * `searchChip` goes through one helper, which adds the primary font to a size, a weight and an
 * optional line height. The styles are plain objects built once when the module loads, so they are
 * shared by all their users and must not be modified. Colours have to be added where a style is
 * used.
 */
import type { TextStyle } from 'react-native';
import { fonts, size, weights } from '../theme/typography';

const { regular, medium, semiBold, bold } = weights;

/**
 * The union of the values in `weights`, so the helper's signature follows the typography tokens
 * when a weight is added there.
 */
type Weight = (typeof weights)[keyof typeof weights];

/**
 * Without a line height the key is left out and the system chooses one: `roleChip` has none, while
 * `searchTimestamp` has the same size and weight with 14. A line height of 0 would be left out
 * too. The numbers do not follow the size tokens, so whoever changes a token has to check them
 * here.
 */
const style = (fontSize: number, fontWeight: Weight, lineHeight?: number): TextStyle => ({
  fontFamily: fonts.primary,
  fontSize,
  fontWeight,
  ...(lineHeight ? { lineHeight } : {}),
});

/** Text styles by use, without colours. */
export const text = {
  roleChip: style(size.xs, medium),
  searchTimestamp: style(size.xs, medium, 14),
  sharedMessageTimestamp: style(size.xs, medium, 14),
  assigneeLog: style(size.base, regular, 16),
  searchCellType: style(size.base, regular, 16),
  searchCellMessage: style(size.base, regular, 16),
  attachmentType: style(size.base, regular, 16),
  inboxChip: style(size.base, medium),
  label: style(size.base, medium, 16),
  tcMessageEdited: style(size.base, medium, 16),
  tab: style(size.base, medium, 16),
  stackSheetInfoDescription: style(size.base, medium, 16),
  phoneLabel: style(size.base, medium, 16),
  badge: style(size.base, semiBold),
  /** In the system's font. */
  searchChip: { fontSize: size.m, fontWeight: regular, lineHeight: 17 } as TextStyle,
  bannerDescription: style(size.m, regular, 17),
  count: style(size.m, medium),
  directsCount: style(size.m, semiBold, 17),
  sharedMessageTitle: style(size.m, semiBold, 17),
  reviewComment: style(size.md, regular),
  stacksheetEmptyScreenDescription: style(size.md, regular, 18),
  permissionsModalDescription: style(size.md, regular, 18),
  privacyActionDescription: style(size.md, regular, 18),
  attachmentTitle: style(size.md, medium, 18),
  initials: style(size.md, semiBold),
  reactionPickerCategory: style(size.md, semiBold, 16),
  aboutScreenCategory: style(size.md, semiBold, 16),
  bannerTitle: style(size.md, semiBold, 18),
  listItemMenu: style(size.lg, regular, 18),
  input: style(size.lg, regular, 19),
  bottomSheetSearchBar: style(size.lg, regular, 19),
  reviewCommentPreview: style(size.lg, regular, 19),
  listItemGroup: style(size.lg, medium, 19),
  stacksheetEmptyScreenTitle: style(size.lg, medium, 20),
  privacyActionTitle: style(size.lg, semiBold, 20),
  commonHeaderTitle: style(size.lg, bold),
  chevronTitle: style(size.xlg, regular),
  reviewConfigListItem: style(size.xlg, regular, 20),
  stackSheetHeaderSave: style(size.xlg, medium, 20),
  login: style(size.xlg, semiBold),
  teamchatHeaderTitle: style(size.xlg, semiBold, 20),
  stackSheetTitle: style(size.xlg, semiBold, 20),
  stackSheetInfoTitle: style(size.xlg, semiBold, 20),
  drawerHeaderTitle: style(size.xlg, semiBold, 20),
  teamchatCommonHeaderTitle: style(size.xlg, semiBold, 20),
  profileInitials: style(size.xxlg, medium),
  profileHeaderTitle: style(size.xxlg, semiBold, 22),
  permissionsModalTitle: style(size.xxlg, semiBold, 24),
  bottomSheetTitle: style(size.xxlg, bold),
  overviewTitle: style(size.xxl, semiBold, 28),
};
