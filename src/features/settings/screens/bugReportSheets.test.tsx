/*
 * Opens both bug report sheets through their routes and looks for one row's test id in each, so a
 * renamed id fails here before it breaks outside automation.
 */
import { screen } from '@testing-library/react';
import { renderRoutes } from '../../../../test/renderRoutes';
import SelectBugReportCategory from './SelectBugReportCategorySheet';
import SelectPlatform from './SelectPlatformSheet';

test('the rows have the ids by which automated tests find them', async () => {
  const { open } = renderRoutes({ SelectBugReportCategory, SelectPlatform });
  await open('SelectBugReportCategory');
  await screen.findByTestId('BUG_REPORT_NOTIFICATIONS_CATEGORY');
  await open('SelectPlatform');
  await screen.findByTestId('BUG_REPORT_PLATFORM_WEB');
});
