import { useStateHolder } from '../../../../journey/PageHolder'
import { formatAmount } from '../../../../text/formatAmount'
import { Button } from '../../../../ui/Button'
import { LinkButton } from '../../../../ui/LinkButton'
import { Page } from '../../../../ui/Page'
import { icon } from '../../../../ui/pictures'
import { ProductLogo } from '../../../parts/ProductLogo'
import { picture } from '../../pictures'
import type { Arranged } from './arrange'
import { CorvaneIntroductionHolder, type IntroductionInput } from './CorvaneIntroductionHolder'
import css from './CorvaneIntroductionPage.module.css'
import { GuideTabs } from './GuideTabs'
import { Illustration } from './Illustration'
import { Details, ProductCard } from './ProductCard'

/** Where a customer without a loan begins: what a group of loans offers, and the way to apply. */
export function CorvaneIntroductionPage(input: IntroductionInput) {
  const holder = useStateHolder(CorvaneIntroductionHolder, input)
  const arranged = holder.arranged.value
  const button = holder.button.value
  return (
    <Page
      title={arranged?.title ?? 'สินเชื่อ QZ by WKR'}
      titleKey="introduction.appbar"
      back={{ key: 'introduction.back_button', run: () => holder.leave() }}
      scrollKey="introduction.scrollViewIntroductionScreen"
      grey
      purple
      footer={
        button && (
          <div class={css.footer}>
            {button.warning && (
              <p data-key="introduction.warning">ระบบขัดข้อง กรุณารอสักครู่ก่อนสมัครอีกครั้ง</p>
            )}
            <Button
              label={button.label}
              disabled={button.disabled}
              onClick={() => holder.apply()}
              dataKey="introduction.button"
            />
          </div>
        )
      }
    >
      {arranged && (
        <>
          <Illustration
            path={arranged.banner}
            fallback={picture('bannerIntroduction')}
            class={css.banner}
            dataKey="introduction.banner"
            fallbackKey="introduction.default_banner"
          />
          {arranged.single ? (
            <SingleProduct holder={holder} arranged={arranged} />
          ) : (
            <ProductGroup holder={holder} arranged={arranged} />
          )}
        </>
      )}
    </Page>
  )
}

interface PartProps {
  holder: CorvaneIntroductionHolder
  arranged: Arranged
}

function SingleProduct({ holder, arranged }: PartProps) {
  const [product] = arranged.products
  if (!product) return null
  const { productType, productImagePath, productName, maxCreditLimit } = product
  return (
    <div class={css.products}>
      <section class={css.single}>
        <div class={css.limit}>
          <ProductLogo
            path={productImagePath}
            name={productName}
            dataKey={`${productType}introduction.imgProductGroup`}
          />
          <p data-key={`${productType}introduction.txtMaxCreditLimit`}>
            {arranged.header}
            <b>{formatAmount(maxCreditLimit, 0)}</b>
          </p>
        </div>
        <GroupDetails details={arranged.details} />
      </section>
      <section class={css.single}>
        <Details holder={holder} product={product} />
        <HowTo holder={holder} label={arranged.guideline.link} />
      </section>
    </div>
  )
}

function ProductGroup({ holder, arranged }: PartProps) {
  const { channel, products, payLater } = arranged
  return (
    <>
      <header class={payLater ? css.payLater : css.group}>
        <h2 data-key="introduction.txtHeader">{arranged.header}</h2>
        <p data-key="introduction.txtSubHeader">{arranged.subHeader}</p>
        <GroupDetails details={arranged.details} />
      </header>
      {payLater && (
        <div class={css.channel}>
          <Illustration path={channel.imagePath} dataKey="introduction.groupChannelImage" />
          {channel.link && (
            <LinkButton
              icon={icon('circle_info')}
              label={channel.link}
              onClick={() => holder.explainChannel()}
              dataKey="introduction.btnChannelBottomSheet"
              labelKey="introduction.txtChannelBottomSheet"
            />
          )}
        </div>
      )}
      <div class={css.products}>
        {arranged.paysBills ? (
          <GuideTabs
            guides={arranged.tabs}
            selected={holder.tab.value}
            onSelect={(place) => {
              holder.tab.value = place
            }}
          />
        ) : (
          <>
            <h2 data-key="introduction.txtProductIntroductionHeader">{arranged.productHeader}</h2>
            {arranged.productSubHeader && (
              <p data-key="introduction.txtProductIntroductionSubHeader">
                {arranged.productSubHeader}
              </p>
            )}
            {products.map((product) => (
              <ProductCard holder={holder} product={product} alone={products.length === 1} />
            ))}
            <HowTo holder={holder} label={arranged.guideline.link} />
          </>
        )}
      </div>
    </>
  )
}

function GroupDetails({ details }: { details: string[] }) {
  return (
    <ul>
      {details.map((detail) => (
        <li data-key="introduction.subdescription">{detail}</li>
      ))}
    </ul>
  )
}

function HowTo({ holder, label }: { holder: CorvaneIntroductionHolder; label: string }) {
  return (
    <LinkButton
      icon={icon('circle_info')}
      label={label}
      onClick={() => holder.explainSteps()}
      dataKey="introduction.btnHowToRegis"
      labelKey="introduction.txtHowToRegis"
    />
  )
}
