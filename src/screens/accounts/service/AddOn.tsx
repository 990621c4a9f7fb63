import { View } from 'react-native';
import { Text } from '@/components/base/Text';
import { CheckBox } from '@/components/forms/CheckBox';
import { Section } from '@/screens/accounts/service/Section';
import type { GroupMember, ServiceAccount, SubscribedAddOn } from '@/services/types/accounts';
import { toggleAddOn } from '@/store/accounts/addOnSwitch.requests';
import { isSwitchedOn } from '@/store/accounts/lines';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** A value-added service of a line, with its switch where it has one. */
function AddOnRow({ addOn, line }: { addOn: SubscribedAddOn; line: string }) {
  const dispatch = useAppDispatch();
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
        <CheckBox
          label={`${Name}, ${line}`}
          isSelected={isSwitchedOn(addOn)}
          onPress={() => void dispatch(toggleAddOn(addOn, line))}
        />
      )}
    </View>
  );
}

/** The value-added services of a mobile line. */
export function AddOn({ service }: { service: ServiceAccount }) {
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
        />
      ))}
    </Section>
  );
}

/** The other lines of a group, and whether they may roam. */
export const GroupSuppLine = ({ members }: { members: GroupMember[] }) => (
  <Section title="Supplementary Number(s)">
    {members.map(({ MemberServiceID: line, ProductName, SubscribedAddOns }) => {
      const roaming = SubscribedAddOns?.find(({ Name }) => Name === 'International Roaming');
      return (
        <View key={line} style={{ gap: 4 }}>
          <Text isBold type={{ textSize: 'SubHeadline', textColor: 'userTypeColor' }}>
            {line}
          </Text>
          <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{ProductName}</Text>
          {roaming && <AddOnRow addOn={roaming} line={line} />}
        </View>
      );
    })}
  </Section>
);
