import { View } from 'react-native';
import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { CheckBox } from '@/components/forms/CheckBox';
import { Section } from '@/screens/accounts/service/Section';
import type { GroupMember, ServiceAccount, SubscribedAddOn } from '@/services/types/accounts';
import { toggleAddOn } from '@/store/accounts/addOnSwitch.requests';
import { isSwitchedOn } from '@/store/accounts/lines';
import { roomInGroup, startAddingLines } from '@/store/mobileLines/supplementary/orderSteps';
import { openOrderCheck } from '@/store/mobileLines/verdo.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface RowProps {
  addOn: Omit<SubscribedAddOn, 'Code'>;
  line: string;
  onPress: () => void;
}

/** A value-added service of a line, with its switch where it has one. */
function AddOnRow({ addOn, line, onPress }: RowProps) {
  const { Name, Description, Price, IsActivated } = addOn;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 }}>
      <View style={{ flex: 1, gap: 2 }}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {Name}
        </Text>
        {Boolean(Description) && <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{Description}</Text>}
        {Boolean(Price) && <Text type={{ textSize: 'SmallDescription', textColor: 'blue' }}>{Price}</Text>}
      </View>
      {IsActivated !== null && (
        <CheckBox label={`${Name}, ${line}`} isSelected={isSwitchedOn(addOn)} onPress={onPress} />
      )}
    </View>
  );
}

/** The value-added services of a mobile line. */
export function AddOn({ service }: { service: ServiceAccount }) {
  const dispatch = useAppDispatch();
  // Only the first service of an account is sure to come with descriptions and prices.
  const [first] = useAppSelector((state) => state.accounts.accountDetails.list_of_services);
  const addOns = service.SubscribedAddOns?.filter(({ Name }) => Name) ?? [];
  if (addOns.length === 0) return null;
  return (
    <Section title="Add On">
      {addOns.map((addOn) => (
        <AddOnRow
          key={addOn.Code}
          addOn={{ ...first?.SubscribedAddOns?.find(({ Name }) => Name === addOn.Name), ...addOn }}
          line={service.ServiceID}
          onPress={() => void dispatch(toggleAddOn(addOn, service.ServiceID))}
        />
      ))}
    </Section>
  );
}

const ROAMING = 'International Roaming';

/** The other lines of the current service's group, whether they may roam, and the way to more of them. */
export function GroupSuppLine({ members }: { members: GroupMember[] }) {
  const dispatch = useAppDispatch();
  const hasRoom = useAppSelector(roomInGroup) > 0;
  return (
    <Section title="Supplementary Number(s)">
      {members.map(({ MemberServiceID: line, ProductName, SubscribedAddOns }) => {
        const roaming = SubscribedAddOns?.find(({ Name }) => Name === ROAMING);
        return (
          <View key={line} style={{ gap: 4 }}>
            <Text isBold type={{ textSize: 'SubHeadline', textColor: 'userTypeColor' }}>
              {line}
            </Text>
            <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{ProductName}</Text>
            <AddOnRow
              addOn={{ Name: ROAMING, IsActivated: roaming?.IsActivated ?? 'disabled' }}
              line={line}
              onPress={() => void (roaming ? dispatch(toggleAddOn(roaming, line)) : dispatch(openOrderCheck()))}
            />
          </View>
        );
      })}
      {hasRoom && (
        <TextLink align="left" onPress={() => void dispatch(startAddingLines())}>
          + Add Supplementary Line
        </TextLink>
      )}
    </Section>
  );
}
