import { ScrollView, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { useCampaign } from '../hooks/useCampaigns';
import { getCampaignsTimestamp } from '../logic/getCampaignsTimestamp';
import { getMessage } from '../logic/getMessage';
import { getCampaign } from '../state/campaigns';
import { CampaignMessage } from './CampaignMessage';
import { Creator } from './Creator';
import { Timestamp } from './Timestamp';

/** `isOpen` is false while the campaign slides out. Do not load it then: it may have been sent already. */
type Props = { id: string; isOpen: boolean };

/** One campaign, with its time, the number of recipients and the message. Only the time can be changed in the app. */
export function Edit({ id, isOpen }: Props) {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { ink } = useColours();
  const campaign = useAppSelector((state) => getCampaign(state, id));
  const { refresh } = useCampaign(isOpen ? id : '');
  if (!campaign) return null;

  const message = getMessage(campaign);
  const secondary = adaptable(key, colors.text.secondary, colors.lightmode.text.grey);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={$content}
      refreshControl={<ThemedRefreshControl onRefresh={refresh} />}
    >
      <Timestamp timestamp={getCampaignsTimestamp(campaign)} />
      <Text role="heading" preset="Display xxs" weight="medium" color={ink} text={campaign.name || ' '} style={$name} />
      {campaign.createdBy && <Creator {...campaign.createdBy} />}
      <View style={$receivers}>
        <icons.users size={16} color={secondary} />
        {/* Every campaign has a recipient, even if the platform has not counted them yet. */}
        <Text preset="Text xs" color={secondary} text={t.campaigns.receivers(campaign.funnel?.total || 1)} />
      </View>
      <Divider style={$line} />
      {message && <CampaignMessage {...message} />}
    </ScrollView>
  );
}

const $content: ViewStyle = { padding: 16, paddingBottom: 140 };
const $name = { marginTop: 12, marginBottom: 24 };
const $receivers: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 12, marginLeft: 2 };
const $line: ViewStyle = { marginTop: 16, marginBottom: 24 };
