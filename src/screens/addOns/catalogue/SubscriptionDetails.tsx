/*
 * Shows an add-on that the account already holds: picture, subscription facts, description and
 * documents. Everything comes from the parameters of the route, so nothing is requested and the
 * opener has to pass the complete add-on.
 */
import { LabelValue } from '@/components/base/LabelValue';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { addonCategoryOf } from '@/config/addOns/addonCategories';
import { useParams } from '@/routes/navigate';
import { ProductDescription, ProductSection, ProductTitle, Support } from '@/screens/addOns/catalogue/productParts';
import { asText } from '@/utils/text';

/** One add-on that an account has already. */
export function SubscriptionDetails() {
  const { params: addon } = useParams('SubscriptionDetails');
  // The keys are the labels on the page, and their order here is the order of the rows. A quantity
  // of 2 reads '2Unit(s)', without a space, and the catalogue test looks for exactly that text.
  const facts = {
    Product: addon.name,
    Quantity: `${asText(addon.quantity)}Unit(s)`,
    'Monthly Charge': addon.monthlyCharge,
    'Add On Date': addon.addonDate,
    Contract: addon.contractTerm,
  };
  return (
    <Container>
      <Header isSolid isBorderless caption={addon.name} />
      <ScrollView>
        <ProductTitle image={addon.deviceImage} title={addon.name} description={addon.deviceSummary} />
        <ProductSection title="Subscription Details">
          {Object.entries(facts).map(([label, value]) => (
            <LabelValue key={label} label={label}>
              {asText(value)}
            </LabelValue>
          ))}
        </ProductSection>
        <ProductDescription title={addon.name} deviceDetail={addon.productDetails} />
        <Support rows={addonCategoryOf(addon.category).subscribedDocuments} addresses={addon} />
      </ScrollView>
    </Container>
  );
}
